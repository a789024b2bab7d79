/*
 * Shows how long the home seeker has been registered, briefly in InschrijfduurField and line by
 * line in InschrijfduurInfo. Both get the duration as a number of days and turn it into words
 * through the same hook, so they read alike. InschrijfduurInfo fetches the home seeker itself,
 * while InschrijfduurField is given its values.
 */
import { startOfToday, subDays } from 'date-fns';
import { useTranslation } from 'react-i18next';
import { useHasPassed } from '@/app/hooks/useClock';
import { PLAIN_DATE, useFormatDate } from '@/app/text/useFormatDate';
import { useZoekende } from '@/housing/hooks/useZoekende';
import type { ExtraInschrijfduur } from '@/housing/records/zoekende';
import { getTimeSince } from '@/offer-details/slaagkans/timeSince';
import { FormattedDateTime } from '@/shell/ui/FormattedDateTime';
import './profile.css';

interface InschrijfduurFieldProps {
  inschrijfduurInDagen: number;
  inschrijfDatum: Date | null;
}

/**
 * Counts the days back from today to get a date that getTimeSince can put into words: 10 days on
 * 15 March gives 5 March. Starting from midnight keeps the hour of the day out of the outcome.
 */
const useInschrijfduurText = (inschrijfduurInDagen: number) =>
  getTimeSince(useTranslation().t, subDays(startOfToday(), inschrijfduurInDagen));

export const InschrijfduurField = ({ inschrijfduurInDagen, inschrijfDatum }: InschrijfduurFieldProps) => (
  <>
    {useInschrijfduurText(inschrijfduurInDagen)}{' '}
    {inschrijfDatum && (
      <span className="profile-unbroken">
        (<FormattedDateTime value={inschrijfDatum} formatting={PLAIN_DATE} />)
      </span>
    )}
  </>
);

/**
 * Details of the extra duration. The total comes in as finished text, so nothing is added up here.
 * A missing reason or an empty list of municipalities leaves out its heading too.
 */
const ExtraInschrijfduurLines = ({ extra, total }: { extra: ExtraInschrijfduur; total: string }) => {
  const { t } = useTranslation();
  const { aantalMaanden, reden, gemeentes } = extra;
  return (
    <>
      <p>
        {t('extraInschrijfduur')}: {aantalMaanden}&nbsp;{t(aantalMaanden === 1 ? 'maand' : 'maanden')}
      </p>
      <p>
        {t('totaleInschrijfduur')}: {total}
      </p>
      {reden && (
        <p>
          {t('ExtraInschrijfduurRedenTitle')}: {reden.naam}
        </p>
      )}
      {gemeentes.length > 0 && (
        <>
          <p>{t('extrainschrijfduurgemeente')}</p>
          <strong>{t('gemeente')}</strong>
          <ul>
            {gemeentes.map(({ id, naam }) => (
              <li key={id}>{naam}</li>
            ))}
          </ul>
        </>
      )}
    </>
  );
};

const InschrijfduurLines = ({
  inschrijfgegevens: { inschrijfdatum },
  profiel: { inschrijfduurInDagen, extraInschrijfduur: extra },
}: NonNullable<ReturnType<typeof useZoekende>['data']>) => {
  const { t } = useTranslation();
  const formatDate = useFormatDate();
  const duration = useInschrijfduurText(inschrijfduurInDagen);
  const end = extra?.einddatum;
  // Called even if there is no extra duration or no end date, because a hook can't be conditional;
  // end is then undefined. Once the end has passed, the details of the extra duration disappear,
  // but the line that names the end date stays.
  const hasEnded = useHasPassed(end);
  return (
    <>
      {inschrijfdatum && (
        <p>
          {t('registrationdate')}: <FormattedDateTime value={inschrijfdatum} formatting={PLAIN_DATE} />
        </p>
      )}
      <p>
        {t('Inschrijfduur')}: {duration}
      </p>
      {end && (
        <p>
          {t('extrainschrijfduurreden', { einddatum: formatDate(end, { ...PLAIN_DATE, month: 'long' }) })}
        </p>
      )}
      {extra && !hasEnded && <ExtraInschrijfduurLines extra={extra} total={duration} />}
    </>
  );
};

/** What the duration of the registration is made of. */
export const InschrijfduurInfo = () => {
  // Until the home seeker is loaded nothing is drawn, so InschrijfduurLines can read its nested
  // fields without checks.
  const { data: zoekende } = useZoekende();
  return zoekende && <InschrijfduurLines {...zoekende} />;
};
