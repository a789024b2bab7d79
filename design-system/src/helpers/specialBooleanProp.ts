/** For properties that take a boolean or a keyword, also written as an attribute. */
export const parseSpecialBooleanProp = <T>(value: T): Exclude<T, undefined | null | ''> | boolean => {
  if (value === 'true' || value === '') return true;
  return parseFalseLikeProp(value) as Exclude<T, undefined | null | ''> | boolean;
};

export const parseFalseLikeProp = <T>(value: T): Exclude<T, undefined | null> | false =>
  value === 'false' || value === undefined || value === null
    ? false
    : (value as Exclude<T, undefined | null>);
