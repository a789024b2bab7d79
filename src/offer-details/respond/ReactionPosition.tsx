/*
 * Collects what is known about the home seeker's position and shows it as lines of text.
 * usePositionTexts passes the verdict, the reaction and the count to getPositionTexts; its result
 * goes to ReactionPosition as a prop. The caller thus knows whether there is anything to show
 * before it places the component.
 */
import { useTranslation } from 'react-i18next';
import { usePortalConfiguration } from '@/housing/hooks/usePortalConfiguration';
import { useValideerReactieToevoegen } from '@/housing/hooks/useReactie';
import { DwellingTypeCategorie, ModelAantalReactiesTonen, type Offer } from '@/housing/records/advertentie';
import type { Reactie } from '@/housing/records/reactie';
import { InfoIcon } from '@/shell/ui/InfoIcon';
import { SafeHtml } from '@/shell/ui/SafeHtml';
import { useHasTranslation } from '@/translations/hasText';
import { LabelWithField } from '../sections/fields';
import { getPositionTexts, type PositionText } from './positionTexts';

/**
 * The shared start of two translation keys, which end in Header and Text.
 */
const EXPLANATION = 'AantalReactiesKandidatenDieKansMakenUitleg';

/** The count may leave out candidates who refused. */
const CountExplanation = ({ offer }: { offer: Offer }) => {
  const { t } = useTranslation();
  const hasTranslation = useHasTranslation();
  const leavesOut = offer.model.aantalReactiesTonen === ModelAantalReactiesTonen.ZONDER_WEIGERINGEN;
  if (!leavesOut || !hasTranslation(`${EXPLANATION}Text`)) return null;
  return (
    <InfoIcon preset="custom">
      <h2 className="vox-headline-sm">{t(`${EXPLANATION}Header`)}</h2>
      {t(`${EXPLANATION}Text`)}
    </InfoIcon>
  );
};

/** How many reacted, and where the home seeker stands among them. */
export const usePositionTexts = (
  offer: Offer,
  { reactie, isOver, skip }: { reactie?: Reactie; isOver: boolean; skip: boolean },
) => {
  const { hidePosition = false } = usePortalConfiguration();
  const { toewijzingID, dwellingType, numberOfReactions: count } = offer;
  // A parking space gets neither a verdict nor the own reaction, so the count is all that remains:
  // 5 reactions give just ReactiesSoFar.
  const isParking = dwellingType.categorie === DwellingTypeCategorie.VOOR_VOERTUIG;
  // currentData is empty while another offer's verdict loads, where data would still hold the
  // previous one.
  const { currentData } = useValideerReactieToevoegen(toewijzingID, skip || isParking);
  if (skip) return [];
  return getPositionTexts({
    verdict: currentData?.mogelijkeReactie,
    reactie: isParking ? undefined : reactie,
    count,
    hidePosition,
    isOver,
  });
};

export const ReactionPosition = ({ offer, texts }: { offer: Offer; texts: PositionText[] }) => {
  const { t } = useTranslation();
  // The final position is put together here, not by interpolation. A colon at the end of the
  // translation is removed first, so that exactly one remains: own 2 and count 8 end in ": 2", the
  // word for "of", and 8.
  const write = ({ key, values }: PositionText) =>
    key === 'myposition-definitief'
      ? `${t(key).replace(/:$/, '')}: ${values?.own} ${t('of')} ${values?.count}`
      : t(key, { ...values });
  return (
    <LabelWithField
      label={t('AantalReacties')}
      field={texts.map((text) => (
        <div key={text.key} className="vox-flex vox-items-center">
          <SafeHtml html={write(text)} />
          <CountExplanation offer={offer} />
        </div>
      ))}
    />
  );
};
