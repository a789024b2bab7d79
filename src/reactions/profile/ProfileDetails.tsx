/*
 * Shows the home seeker's basic details as one section: the names as headings, then a notice when
 * there is a blokkade, then a row of labelled fields with dividers. It draws on two queries, the
 * home seeker's record and a configuration that decides which fields belong. The fields wait until
 * the configuration has settled or the patience has run out, and until then the record is held
 * back from Answer, so the skeleton stays. Both queries are also registered for refetching, each
 * with a flag for the time when there is nothing to ask again.
 */
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxDivider, VoxSkeletonText } from 'vox-design-system/react';
import { useIsLate } from '@/app/hooks/useIsLate';
import { useRegisterRefetch } from '@/app/refetch/refetchRegistry';
import { usePersonNames } from '@/housing/hooks/usePersonNames';
import { useZoekende } from '@/housing/hooks/useZoekende';
import type { Zoekende } from '@/housing/records/zoekende';
import { LabelWithField } from '@/offer-details/sections/fields';
import { BlokkadeField } from '@/offers/alerts/blokkade';
import { Answer } from '@/shell/ui/Answer';
import { joinWithDivider } from '@/shell/ui/joinWithDivider';
import { Paper } from '@/shell/ui/Paper';
import { useOptionalText } from '@/translations/hasText';
import { ContactGegevensField } from './ContactGegevensField';
import type { ExtensionLinks } from './extension';
import type { FunctionalityLink } from './functionalityLink';
import { InschrijfduurField, InschrijfduurInfo } from './Inschrijfduur';
import { InschrijvingGeldigTotField } from './InschrijvingGeldigTotField';
import { PassendAanbodField, useShowPassendAanbodField } from './PassendAanbodField';
import { useZoekendeConfigurationQuery } from './useConfiguration';
import { toTitleKey, VoorrangInfo } from './VoorrangInfo';
import './profile.css';

/** In ms: for this long the fields wait for the configuration. */
const PATIENCE = 2000;

/**
 * The extension links go to the field with the expiry date, these two to the one about suitable
 * offers. Each may be missing, as the page's block decides which links it sets.
 */
interface ProfileDetailsOptions extends ExtensionLinks {
  urlMijnGegevens?: FunctionalityLink;
  urlMijnInkomen?: FunctionalityLink;
}

/**
 * The fields form an array, so each element carries a key. Entries can also be false, null or
 * another empty value where a field does not apply: no expiry date, no suitable offers, or a
 * priority without a reason.
 */
const RegistrationFields = ({
  zoekende,
  options,
}: {
  zoekende: Zoekende;
  options: ProfileDetailsOptions;
}) => {
  const { t } = useTranslation();
  const optionalText = useOptionalText();
  const { show: showPassendAanbod } = useShowPassendAanbodField();
  const { id, inschrijfgegevens, profiel, voorrangen } = zoekende;
  const { urlVerlengen, urlMijnBetalingen, urlMijnGegevens, urlMijnInkomen } = options;
  // The number of adults is derived: a household of 4 with 1 child that moves along counts 3
  // adults. The children are passed on separately as well.
  return joinWithDivider([
    <LabelWithField
      key="duration"
      label={t('Inschrijfduur')}
      field={
        <InschrijfduurField
          inschrijfduurInDagen={profiel.inschrijfduurInDagen}
          inschrijfDatum={inschrijfgegevens.inschrijfdatum}
        />
      }
      info={<InschrijfduurInfo />}
    />,
    inschrijfgegevens.inschrijvingGeldigTotEnMet && (
      <LabelWithField
        key="valid-until"
        label={t('inschrijvingGeldigTotDatum')}
        field={<InschrijvingGeldigTotField {...{ zoekende, urlVerlengen, urlMijnBetalingen }} />}
        className="field--wide"
      />
    ),
    <LabelWithField key="number" label={t('registrationnumber')} field={id} />,
    showPassendAanbod && (
      <PassendAanbodField
        key="suitable"
        verzamelinkomen={profiel.verzamelinkomen}
        volwassenen={profiel.huishoudgrootte - profiel.aantalMeeverhuizendeKinderen}
        aantalMeeverhuizendeKinderen={profiel.aantalMeeverhuizendeKinderen}
        heeftVermogen={profiel.heeftVermogen}
        {...{ urlMijnGegevens, urlMijnInkomen }}
      />
    ),
    ...voorrangen.map(({ type, reden }) => {
      // The name of the reason is the value of the field, so without a reason there is nothing to
      // put behind the label.
      if (!reden) return null;
      const title = optionalText(toTitleKey(type));
      return (
        <LabelWithField
          key={type}
          label={title}
          field={reden.naam}
          // Of a kind that is new to the app the portal tells no more.
          info={title && <VoorrangInfo zoekendeId={id} type={type} />}
        />
      );
    }),
    <LabelWithField
      key="contact"
      label={t('contactPage.contactDetails')}
      field={<ContactGegevensField />}
      className="field--wide"
    />,
  ]);
};

/** The home seeker's own data, as a block of a page of the portal. */
export const ProfileDetails = ({ options = {} }: { options?: ProfileDetailsOptions }) => {
  const { t } = useTranslation();
  const query = useZoekende();
  const { data, isError, refetch } = query;
  const configuration = useZoekendeConfigurationQuery();
  // It decides which fields there are: later ones would push the others down. Asked again, it takes none away.
  const [isConfigured, setConfigured] = useState(false);
  // Set while rendering, not in an effect: React then renders again at once, before the children
  // see the old value. The check on isConfigured keeps this from looping. A failed request counts
  // as settled too, since it is no longer fetching, while a query that has not started does not.
  if (!isConfigured && !configuration.isUninitialized && !configuration.isFetching) setConfigured(true);
  // The way out when the configuration is slow: the record may then be shown without it.
  const isLate = useIsLate(PATIENCE);
  const names = usePersonNames();
  // In RTK Query, refetch throws for a query that has not been started, so the flag goes along
  // with it.
  useRegisterRefetch(configuration.refetch, configuration.isUninitialized);
  // The callback keeps its identity as long as refetch does, so the registration need not change
  // with each render. The flag is true until the record has arrived or failed for the first time.
  useRegisterRefetch(
    useCallback(async () => {
      try {
        // The promise of refetch resolves even when the request fails; unwrap turns a failure into
        // a rejection, without which the catch below would not run.
        await refetch().unwrap();
      } catch (error) {
        console.error('The home seeker was not fetched again', error);
        // Thrown again so that whoever asked for the refetch learns that it failed; the log alone
        // would make it look like a success.
        throw error;
      }
    }, [refetch]),
    !data && !isError,
  );

  // With the record there after 300 ms and the configuration after 900 ms, the fields appear at
  // 900 ms; with a configuration that takes 5 seconds they appear after about 2. The other
  // properties of the query pass through unchanged, so an error of the record does not wait for
  // the configuration. The inner Answer draws nothing for a configuration that is loading or
  // present.
  return (
    <Paper.Section title={t('BasisGegevens')}>
      {names.map((name) => (
        <h3 key={name} className="vox-headline-md">
          {name}
        </h3>
      ))}
      <Answer
        query={{ ...query, data: isConfigured || isLate ? data : undefined }}
        skeleton={<VoxSkeletonText lines={12} />}
      >
        {(zoekende) => (
          <>
            {zoekende.blokkade && <BlokkadeField blokkade={zoekende.blokkade} />}
            <VoxDivider />
            <RegistrationFields zoekende={zoekende} options={options} />
            {/* Without it, some fields are not known to belong here. */}
            <Answer query={{ ...configuration, data: configuration.currentData }} skeleton={null}>
              {() => null}
            </Answer>
          </>
        )}
      </Answer>
    </Paper.Section>
  );
};
