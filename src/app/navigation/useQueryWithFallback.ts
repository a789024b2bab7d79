import { useCallback, useEffect, useState } from 'react';
import { useAppLocation, usePageIsInView } from '@/app/navigation/pageLocation';
import { SessionStorageService } from '@/app/storage/sessionStorageService';
import { useQuery } from './useQuery';

type Optional<Value> = Value | null | undefined;

/**
 * Keeps a choice on a page, such as its tab, in the address and in a store of the caller's, so that it is still
 * there when the user comes back. Null until there is a valid choice.
 */
export const useQueryWithStoredFallback = <Value extends string>(
  name: string,
  defaultValue: Optional<Value>,
  possibleValues: readonly Value[] | undefined,
  path: string,
  getStored: () => Optional<string>,
  store: (value: Value) => void,
): Value | null => {
  const isOnPage = useAppLocation().pathname === path;
  // A page that was covered before its choice was in the address makes up for it when it is back in front.
  const isInView = usePageIsInView();
  const [query, setQuery] = useQuery();
  const [selected, setSelected] = useState<Value | null>(null);

  const value = isOnPage ? query.get(name) : null;
  const isPossible = (other: Optional<string>) =>
    !possibleValues || possibleValues.some((possible) => possible === other);
  const isValid = value !== null && isPossible(value);
  if (value !== null && !isValid && !isPossible(defaultValue)) {
    throw new Error(
      `List of possible values ${possibleValues?.join(',')} for query parameter ${name} do not contain default value ${defaultValue}`,
    );
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: the callers make the two functions anew each time
  useEffect(() => {
    if (!isOnPage || !isInView) return;
    if (isValid) {
      setSelected(value as Value);
      store(value as Value);
      return;
    }
    const next = (value === null && getStored()) || defaultValue || '';
    setQuery((current) => {
      current.set(name, next);
      return current;
    });
  }, [isOnPage, isInView, isValid, value, name, defaultValue, setQuery]);

  return isValid ? (value as Value) : selected;
};

/** The same with the session storage, which lasts until the app closes. */
export const useQueryWithSessionStorageFallback = <Value extends string>(
  name: string,
  defaultValue: Optional<Value>,
  possibleValues: readonly Value[] | undefined,
  path: string,
  key: string,
) =>
  useQueryWithStoredFallback(
    name,
    defaultValue,
    possibleValues,
    path,
    () => SessionStorageService.get(key),
    useCallback((value) => SessionStorageService.set(key, value ?? ''), [key]),
  );

/** The same for as long as the calling component lives. */
export const useQueryWithStateFallback = <Value extends string>(
  name: string,
  defaultValue: Optional<Value>,
  possibleValues: readonly Value[] | undefined,
  path: string,
) => {
  const [stored, setStored] = useState<Optional<string>>(defaultValue);
  return useQueryWithStoredFallback(name, defaultValue, possibleValues, path, () => stored, setStored);
};
