import { useCallback, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useFormatDate } from '@/app/text/useFormatDate';
import type { Reactie } from '../records/reactie';
import {
  gebruiktVertalingEenPositie,
  getReactieStatusKeys,
  getReactieTranslationParams,
  leaveOutPosition,
  NO_POSITION,
} from './reactieTexts';

/** Translates texts that tell of a reaction. */
export const useTranslationByReactie = (reactie: Reactie | null | undefined) => {
  const { t } = useTranslation();
  const formatDate = useFormatDate();
  const params = useMemo(() => getReactieTranslationParams(reactie, t, formatDate), [reactie, t, formatDate]);
  return useCallback(
    (key: string | string[]) =>
      leaveOutPosition(
        t(key, {
          ...params,
          huidigePositie: params.huidigePositie || NO_POSITION,
          reactiepositieHuidigeAanbieding: params.reactiepositieHuidigeAanbieding || NO_POSITION,
        }),
      ),
    [t, params],
  );
};

/** Where a reaction stands, as markup. */
export const useReactieStatusTexts = (reactie: Reactie | null | undefined) => {
  const { t, i18n } = useTranslation();
  const translate = useTranslationByReactie(reactie);
  return useMemo(() => {
    if (!reactie) return [];
    return getReactieStatusKeys(reactie)
      .map(({ key, dependsOnPosition }) =>
        dependsOnPosition && !reactie.positie && gebruiktVertalingEenPositie(t, key)
          ? `${key}-positieloos`
          : key,
      )
      .map((key) => (i18n.exists(key) ? translate(key) : ''))
      .filter(Boolean);
  }, [reactie, t, i18n, translate]);
};
