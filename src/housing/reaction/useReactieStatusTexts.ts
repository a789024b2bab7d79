/*
 * Turns a reaction into translated markup, and renews that when its poll closes or its viewing
 * passes. The keys come from getReactieStatusKeys, are swapped for a variant without position
 * where needed, and go through the translator of useTranslationByReactie.
 */
import { useCallback, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useClock } from '@/app/hooks/useClock';
import { useFormatDate } from '@/app/text/useFormatDate';
import { writeOnlyKnown } from '@/app/text/writeOnlyKnown';
import { useOptionalText } from '@/translations/hasText';
import type { Reactie } from '../records/reactie';
import {
  gebruiktVertalingEenPositie,
  getReactieStatusKeys,
  getReactieTranslationParams,
} from './reactieTexts';

/** Translates texts that tell of a reaction, as markup. A code of the back end that has none gives an empty one. */
export const useTranslationByReactie = (reactie: Reactie | null | undefined) => {
  const { t } = useTranslation();
  const optionalText = useOptionalText();
  const formatDate = useFormatDate();
  const params = useMemo(() => getReactieTranslationParams(reactie, t, formatDate), [reactie, t, formatDate]);
  // Kept the same between renders, because the memo in useReactieStatusTexts depends on it.
  return useCallback(
    (key: string | string[]) => writeOnlyKnown((values) => optionalText(key, values), params),
    [optionalText, params],
  );
};

/** Where a reaction stands, as markup. */
export const useReactieStatusTexts = (reactie: Reactie | null | undefined) => {
  const { t } = useTranslation();
  const translate = useTranslationByReactie(reactie);
  const { peilingUitersteReactieDatum: end, peilingBezichtigingsdatum: viewing } =
    reactie?.persoonlijkeAanbiedinggegevens ?? {};
  // Between these moments nothing changes by itself.
  const lastTurn = useClock((now) =>
    Math.max(...[end, viewing].map((date) => date?.getTime() ?? 0).filter((moment) => moment <= now), 0),
  );
  // lastTurn is the latest of the two moments that has passed, or 0. With a poll that ends at
  // 10:00 and a viewing at 14:00, it is 10:00 at noon: enough to see the poll closed and the
  // viewing ahead.
  return useMemo(() => {
    if (!reactie) return [];
    // A position of 0 counts as none, just like a missing one.
    return getReactieStatusKeys(reactie, new Date(lastTurn))
      .map(({ key, dependsOnPosition }) =>
        dependsOnPosition && !reactie.positie && gebruiktVertalingEenPositie(t, key)
          ? `${key}-positieloos`
          : key,
      )
      .map(translate)
      .filter(Boolean);
  }, [reactie, t, translate, lastTurn]);
};
