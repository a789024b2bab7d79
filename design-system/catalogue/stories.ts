import type { FunctionComponent } from 'react';

/** What an element's `<tag>.stories.tsx` exports as `stories`: its variants, states and sizes by title. */
export type Stories = Record<string, FunctionComponent>;

const files = import.meta.glob<{ stories: Stories }>('../src/elements/**/*.stories.tsx', { eager: true });

export const storiesByElement = new Map(
  Object.entries(files)
    .map(([file, { stories }]) => [file.replace(/^.*\/(.*)\.stories\.tsx$/, '$1'), stories] as const)
    .sort(([one], [other]) => one.localeCompare(other)),
);
