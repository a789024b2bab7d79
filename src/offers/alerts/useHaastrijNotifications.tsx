/*
 * Turns the numbers of reactions placed and required in a period into at most one notification,
 * which also names the end of that period. The query only runs for home seekers whose profile says
 * they take part in the priority queue. `getHaastrijKey` gives the stem of the text keys, to which
 * the hook adds the part for title or explanation and the plural.
 */
import { useTranslation } from 'react-i18next';
import { useRegisterRefetch } from '@/app/refetch/refetchRegistry';
import { useAppSelector } from '@/app/store/hooks';
import { dateLocale } from '@/app/text/dateLocale';
import { useGetHaastrijGegevensQuery } from '@/housing/client/zoekendeEndpoints';
import { keepFresh } from '@/housing/hooks/keepFresh';
import { useZoekende } from '@/housing/hooks/useZoekende';
import { useZoekendeArguments } from '@/housing/hooks/useZoekendeArguments';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import type { OffersNotification } from './OffersPageNotification';

/** The key of the texts about the reactions placed in a period. */
export const getHaastrijKey = (placed: number, minimum: number) => {
  // Comes first, so that with a minimum of 0 no reactions at all are still enough.
  if (placed >= minimum) return 'haastrijVoldoendeReactiesInPeriode';
  return placed === 0 ? 'haastrijGeenReactiesInPeriode' : 'haastrijNietVoldoendeReactiesInPeriode';
};

/** Whether a home seeker in the priority queue reacts often enough to stay in it. */
export const useHaastrijNotifications = (): OffersNotification[] => {
  const { t } = useTranslation();
  const language = useAppSelector((state) => state.language.language);
  const { data: zoekende } = useZoekende();
  const { zoekendeId, skip } = useZoekendeArguments();
  const { currentData, refetch, isUninitialized } = useGetHaastrijGegevensQuery(zoekendeId, {
    skip: skip || !zoekende?.profiel.neemtDeelAanHaastrij,
    ...keepFresh,
  });
  useRegisterRefetch(refetch, isUninitialized);
  const eindPeriode = currentData?.eindPeriodeDatumTijd;
  // An end of the period also proves that the answer is there, so the counts can be read below.
  if (!eindPeriode) return [];

  const {
    minimaalAantalReactiesLaatsteReactiePeriode: minimum,
    aantalReactiesLaatsteReactiePeriode: placed,
  } = currentData;
  const format = (formatting: Intl.DateTimeFormatOptions) =>
    new Intl.DateTimeFormat(dateLocale(language), formatting).format(eindPeriode);
  // With 3 placed of 5, 2 are still required; with 6 placed the difference is kept at 0 instead of
  // -1.
  const values = {
    eindPeriodeDatum: format({ day: 'numeric', month: 'long', year: 'numeric' }),
    eindPeriodeTijd: format({ hour: '2-digit', minute: '2-digit', hourCycle: 'h23' }),
    minimaalAantalReactiesLaatsteReactiePeriode: minimum,
    aantalReactiesLaatsteReactiePeriode: placed,
    aantalReactiesVereist: Math.max(0, minimum - placed),
  };
  const key = getHaastrijKey(placed, minimum);
  // Of a minimum of 5, only 2, 3 or 4 placed reactions take the plural texts.
  const plural = placed > 1 && placed < minimum ? 'Plural' : '';
  return [
    {
      type: placed < minimum ? 'warning' : 'success',
      message: t(`${key}Titel${plural}`, values),
      drawerContent: <HtmlTranslation code={`${key}Uitleg${plural}`} options={values} />,
    },
  ];
};
