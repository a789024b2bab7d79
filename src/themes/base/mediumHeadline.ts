/** Makes titles of the app bar look like headlines; they follow the design tokens. */
export const mediumHeadline = {
  fontFamily: 'var(--vox-typography-headline-md-font-family)',
  fontWeight: 'var(--vox-typography-headline-md-font-weight)',
  fontSize: 'var(--vox-typography-headline-md-font-size)',
};
