/*
 * Joins header and subheader into one piece of HTML for SafeHtml. Both may hold markup; if both
 * are empty, nothing is drawn.
 */
import type { ContentElement } from '@/app/content/contentItem';
import { SafeHtml } from '@/shell/ui/SafeHtml';

export type ElementFields = NonNullable<ContentElement['fields']>;

export const DynamicHeader = ({ header, subheader }: Pick<ElementFields, 'header' | 'subheader'>) => {
  const title = header ? `<h2>${header}</h2>` : '';
  const subtitle = subheader ? `<div class="vox-subheadline-md">${subheader}</div>` : '';
  return title || subtitle ? <SafeHtml html={title + subtitle} /> : null;
};
