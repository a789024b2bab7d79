export type MainColour =
  | 'primary'
  | 'secondary'
  | 'accent-01'
  | 'accent-02'
  | 'accent-03'
  | 'accent-04'
  | 'danger'
  | 'info'
  | 'success'
  | 'warning'
  | 'highlight'
  | 'neutral';

export type Grey = 25 | 50 | 100 | 200 | 300 | 400 | 500 | 600 | 700 | 800 | 900;

/** A colour alone gets its shades by rule; a customer's own ones replace them. Headlines stand on the subtle one. */
export type Colour =
  string | { base: string; light?: string; dark?: string; subtle?: string; headline?: string };

export const baseOf = (colour: Colour) => (typeof colour === 'string' ? colour : colour.base);

export type Tokens = Record<`--vox-${string}`, string>;

export interface FontFamily {
  name: string;
  /** Files below the font folder of the asset host, without ".woff2". */
  faces: { file: string; weight: number; style?: 'italic' }[];
}

/** What sets a customer's look apart. Colours have six hexadecimal digits. */
export interface Look {
  colours: Record<MainColour, Colour>;
  greys: Record<Grey, string>;
  supports: [string, string, string, string, string, string];
  text: string;
  /** Colour of light text under the pointer. */
  lightTextHover?: string;
  /** The same for dark text; black unless given. */
  darkTextHover?: string;
  /** Colours that carry light text, their shades included, however it reads; else contrast decides. */
  lightTextOn?: string[];
  /** Corners of buttons and fields; "md" unless given. */
  controlRadius?: 'sm' | 'md';
  fonts: { body: string; headline: string; families: FontFamily[] };
  /** Colours of the button presets, where they differ from their names. */
  presets?: { primary?: MainColour; secondary?: MainColour; accent?: MainColour };
  /** Exact values; they replace what the rules give. */
  tokens?: Tokens;
  /** The same below a width of 600 px. */
  phoneTokens?: Tokens;
}
