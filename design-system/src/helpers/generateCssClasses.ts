export const camelToKebab = (text?: string) =>
  (text ?? '').replace(/[A-Z]/g, (capital) => `-${capital.toLowerCase()}`);

/** The block's class, and one modifier class for each flag that is set. */
export const generateCssClasses = (block: string, flags?: Record<string, unknown>): string =>
  [
    block,
    ...Object.entries(flags ?? {})
      .filter(([, isSet]) => isSet)
      .map(([name]) => `${block}--${camelToKebab(name)}`),
  ].join(' ');
