import { useCallback, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useFormatDate } from '@/app/text/useFormatDate';
import { writeOnlyKnown } from '@/app/text/writeOnlyKnown';
import { useHasTranslation } from '@/translations/hasText';
import type { Reactie } from '../records/reactie';
import {
  gebruiktVertalingEenPositie,
  getReactieStatusKeys,
  getReactieTranslationParams,
} from './reactieTexts';

/** Translates texts that tell of a reaction, as markup. */
export const useTranslationByReactie = (reactie: Reactie | null | undefined) => {
  const { t } = useTranslation();
  const formatDate = useFormatDate();
  const params = useMemo(() => getReactieTranslationParams(reactie, t, formatDate), [reactie, t, formatDate]);
  return useCallback(
    (key: string | string[]) => writeOnlyKnown((values) => t(key, values), params),
    [t, params],
  );
};

/** Where a reaction stands, as markup. */
export const useReactieStatusTexts = (reactie: Reactie | null | undefined) => {
  const { t } = useTranslation();
  const hasTranslation = useHasTranslation();
  const translate = useTranslationByReactie(reactie);
  return useMemo(() => {
    if (!reactie) return [];
    return getReactieStatusKeys(reactie)
      .map(({ key, dependsOnPosition }) =>
        dependsOnPosition && !reactie.positie && gebruiktVertalingEenPositie(t, key)
          ? `${key}-positieloos`
          : key,
      )
      .filter((key) => hasTranslation(key))
      .map(translate)
      .filter(Boolean);
  }, [reactie, t, hasTranslation, translate]);
};
