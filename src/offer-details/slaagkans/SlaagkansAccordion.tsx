/*
 * Compares the home seeker's registration time with how long others waited for similar dwellings.
 * The component first looks at whether the home seeker can react; if not, the waiting times are
 * not asked for and a short explanation takes their place. Otherwise the outcome is an error with
 * a possible retry, the scale, or nothing when there is too little to compare. Scale draws the
 * picture in the header of a section and explains its two markers in the body.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxDivider, VoxIcon, VoxLink } from 'vox-design-system/react';
import { isRefusal } from '@/app/request/isAnswer';
import { useGetToewijzingOvereenkomendeWachttijdQuery } from '@/housing/client/reactieEndpoints';
import { after } from '@/housing/hooks/after';
import { keepFresh } from '@/housing/hooks/keepFresh';
import { useErrorText } from '@/housing/hooks/useErrorText';
import { useValideerReactieToevoegen } from '@/housing/hooks/useReactie';
import { useZoekende } from '@/housing/hooks/useZoekende';
import { useZoekendeArguments } from '@/housing/hooks/useZoekendeArguments';
import type { Offer } from '@/housing/records/advertentie';
import type { Reactie, ToewijzingOvereenkomendeWachttijd } from '@/housing/records/reactie';
import type { Zoekende } from '@/housing/records/zoekende';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { InfoIcon } from '@/shell/ui/InfoIcon';
import { SafeHtml } from '@/shell/ui/SafeHtml';
import { LabelWithField } from '../sections/fields';
import { SectionAccordion } from '../sections/Section';
import { AVERAGE_ICON, OWN_ICON, SlaagkansVisual } from './SlaagkansVisual';
import { avg } from './scale';
import './slaagkans.css';
import { getInschrijfduur, getMomentMonthsAgo, getTimeSince } from './timeSince';

/** How long others waited for dwellings like this one. */
const useToewijzingOvereenkomendeWachttijd = (toewijzingId: number, isSkipped = false) => {
  // The arguments are split: skip and required steer the query, and what remains identifies the
  // home seeker for the request.
  const { skip, required, ...context } = useZoekendeArguments();
  const query = useGetToewijzingOvereenkomendeWachttijdQuery(
    { toewijzingId, ...context },
    { skip: skip || isSkipped, ...keepFresh },
  );
  // A question that is not asked passes no required queries on, so their state does not count for
  // it.
  return after(isSkipped ? [] : required, query);
};

/**
 * Works as a legend: the icon is the same as that of the marker in the picture.
 */
const IconRow = ({ icon, children }: { icon: string; children: ReactNode }) => (
  <div className="slaagkans__row">
    {children}
    <VoxIcon name={icon} size={8} className="vox-color-grey-600" />
  </div>
);

interface ScaleProps {
  wachttijd: ToewijzingOvereenkomendeWachttijd;
  zoekende: Zoekende;
}

const Scale = ({ wachttijd, zoekende }: ScaleProps) => {
  const { t } = useTranslation();
  // One entry per letting, so the list gives both the average and the number of lettings: 12, 24
  // and 36 months make an average of 24 over 3 lettings.
  const { wachttijdenInMaanden: months, aantalMaandenTerugkijken } = wachttijd;
  return (
    <SectionAccordion
      sectionName="offer-slaagkans"
      header={
        <LabelWithField
          label={t('Slaagkans')}
          className="slaagkans__field"
          field={
            <SlaagkansVisual
              wachttijdenInMaanden={months}
              inschrijfduurInDagen={zoekende.profiel.inschrijfduurInDagen}
            />
          }
        />
      }
    >
      <IconRow icon={OWN_ICON}>
        <LabelWithField
          label={t('SlaagkansVariabelenMijnInschrijfduurLabel')}
          field={getInschrijfduur(t, zoekende)}
        />
      </IconRow>
      <VoxDivider />
      <IconRow icon={AVERAGE_ICON}>
        <LabelWithField
          label={t('SlaagkansVariabelenGemiddeldeInschrijfduurLabel')}
          field={getTimeSince(t, getMomentMonthsAgo(avg(months)), true)}
        />
      </IconRow>
      <VoxDivider />
      <div className="slaagkans__note">
        {t('SlaagkansMarkerSubtekstGemiddeldeInschrijfduur', {
          verhuringenAantal: months.length,
          verhuringenTijdsaanduiding: getTimeSince(t, getMomentMonthsAgo(aantalMaandenTerugkijken), true),
        })}
      </div>
      <VoxDivider />
      <div className="vox-flex vox-items-center vox-color-primary">
        <InfoIcon text={t('slaagkansInfo')}>
          <HtmlTranslation code="SlaagkansUitlegTekst" />
        </InfoIcon>
      </div>
    </SectionAccordion>
  );
};

/** The home seeker's chance to get the dwelling. */
export const SlaagkansAccordion = ({ offer, reactie }: { offer: Offer; reactie?: Reactie }) => {
  // All hooks run before the early returns below, as React needs the same hooks in the same order
  // on every render.
  const { t } = useTranslation();
  const errorText = useErrorText();
  const { data: zoekende } = useZoekende();
  const {
    data: validatie,
    currentData: verdict,
    isFetching,
  } = useValideerReactieToevoegen(offer.toewijzingID);
  // Has to be known before the next hook, which uses it to skip its query. An unknown verdict
  // counts as being able to react, so the waiting times need not wait for it. Someone who has
  // already reacted keeps the scale even when a new reaction is impossible.
  const cannotReact = !!verdict && !verdict.mogelijkeReactie.kanReageren && !reactie && !isFetching;
  const {
    data: wachttijd,
    isFetching: isAsking,
    error,
    refetch,
  } = useToewijzingOvereenkomendeWachttijd(offer.toewijzingID, cannotReact);

  if (cannotReact) {
    return (
      <LabelWithField
        className="candidates__field"
        label={t('Slaagkans')}
        field={<HtmlTranslation code="SlaagkansKanNietReageren" />}
      />
    );
  }
  // An error is shown when there are no waiting times to fall back on and no request is running. A
  // failed refresh thus leaves the earlier scale, and a retry hides the message while it runs.
  if (!wachttijd && error && !isAsking) {
    return (
      <LabelWithField
        className="candidates__field"
        label={t('Slaagkans')}
        field={
          <>
            <SafeHtml html={errorText(error)} />
            {!isRefusal(error) && <VoxLink onVoxClick={refetch}>{t('error.generic.tryAgainButton')}</VoxLink>}
          </>
        }
      />
    );
  }
  // The length comes first because the average of an empty list is 0 / 0, which is NaN. Lettings
  // that all took 0 months give an average of 0 and no scale either.
  const hasAverage = !!wachttijd?.wachttijdenInMaanden.length && avg(wachttijd.wachttijdenInMaanden) > 0;
  // The registration time comes from zoekende, so without it nothing can be drawn. A verdict or an
  // existing reaction must be there too; until then nothing shows.
  return hasAverage && zoekende && (validatie || reactie) ? (
    <Scale wachttijd={wachttijd} zoekende={zoekende} />
  ) : null;
};
