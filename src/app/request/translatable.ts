import type { i18n } from 'i18next';

/** A message or error for the user: the translation of its code when there is one, else its own text. */
export class Translatable {
  constructor(
    readonly code: string,
    readonly defaultTranslation?: string,
    readonly errorType?: string,
  ) {}

  translate(i18n: Pick<i18n, 't' | 'exists'>, values: Record<string, unknown> = {}): string | undefined {
    return (i18n.exists(this.code, values) && i18n.t(this.code, values)) || this.defaultTranslation;
  }
}
