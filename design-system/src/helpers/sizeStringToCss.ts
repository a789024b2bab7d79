/** A bare number counts as pixels. */
export function sizeStringToCss(value: string): string;
export function sizeStringToCss<T extends string | null | undefined>(value: T, allowAbsent: true): T | string;
export function sizeStringToCss(value?: string | null, allowAbsent = false) {
  if (value === undefined || value === null) {
    // Keeps null and undefined apart by returning whichever came in.
    if (allowAbsent) return value;
    throw new Error('Size string is null or undefined');
  }
  // "12" becomes "12px"; "50%", "-4" and an empty string stay as they are.
  return /^[\d.]+$/.test(value) ? `${value}px` : value;
}
