/**
 * Turns an overhang, given as text or as a list, into single sides: "left, vertical" becomes left,
 * bottom, top. Undefined gives an empty list, and a side named twice stays twice.
 */
export type OverhangSide = 'top' | 'right' | 'bottom' | 'left';

const groups: Record<string, OverhangSide[]> = {
  all: ['bottom', 'left', 'right', 'top'],
  horizontal: ['left', 'right'],
  vertical: ['bottom', 'top'],
};

/** "left, top" or ["horizontal"] as the sides that are meant. */
export const expandOverhang = (overhang: string | string[] | undefined): OverhangSide[] => {
  const names = typeof overhang === 'string' ? overhang.replaceAll(/\s/g, '').split(',') : (overhang ?? []);
  // A name that is no group passes through as it is.
  return names.flatMap((name) => groups[name] ?? [name as OverhangSide]);
};
