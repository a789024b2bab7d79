export type InstantSave = boolean | string;

/** Reads the setting as it may stand in an attribute. */
export const parseInstantSave = (value: InstantSave | undefined): boolean | 'no-border' =>
  value === 'no-border' ? value : value === true || value === '' || value === 'true';
