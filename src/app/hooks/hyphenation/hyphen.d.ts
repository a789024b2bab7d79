/**
 * Declares a default-exported factory that takes patterns and options and returns an asynchronous
 * text-to-text function, and types each pattern module as unknown.
 */
declare module 'hyphen' {
  interface HyphenatorOptions {
    async?: boolean;
    html?: boolean;
    hyphenChar?: string;
    minWordLength?: number;
  }
  const createHyphenator: (
    patterns: unknown,
    options?: HyphenatorOptions,
  ) => (text: string) => Promise<string>;
  export default createHyphenator;
}

declare module 'hyphen/patterns/*' {
  const patterns: unknown;
  export default patterns;
}
