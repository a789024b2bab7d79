import { findText, type Texts } from '@/app/text/findText';

/** A message or error for the user: the translation of its code when there is one, else its own text. */
export class Translatable {
  constructor(
    readonly code: string,
    readonly defaultTranslation?: string,
    readonly errorType?: string,
  ) {}

  translate(texts: Texts, values: Record<string, unknown> = {}): string | undefined {
    return findText(texts, this.code, values) || this.defaultTranslation;
  }
}
