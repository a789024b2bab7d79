/*
 * Draws the offers made as one titled list, with a card for each. The offers come in as a prop,
 * while the reactions are fetched here and handed down to the cards. A card finds its own reaction
 * by the toewijzing that both share and takes the number of candidates from it. So the cards stand
 * there at once, and that number follows when the reactions arrive.
 */
import { useTranslation } from 'react-i18next';
import { VoxDivider, VoxDwellingCard } from 'vox-design-system/react';
import { AanbiedingActieVereist } from '@/housing/advert/AanbiedingActieVereist';
import { CitySlot } from '@/housing/dwelling-card/CitySlot';
import { DWELLING_CARD_HEIGHT } from '@/housing/dwelling-card/DwellingCard';
import { getHouseNumber } from '@/housing/dwelling-card/houseNumber';
import { OfferListImage } from '@/housing/dwelling-card/OfferListImage';
import { ProgressArrows } from '@/housing/dwelling-card/ProgressArrows';
import { useShowTrackAndTrace } from '@/housing/hooks/usePortalConfiguration';
import { getAantalKandidatenVoorMij } from '@/housing/reaction/getAantalKandidatenVoorMij';
import type { Aanbieding } from '@/housing/records/aanbieding';
import type { Reactie } from '@/housing/records/reactie';
import '@/housing/reaction/reaction.css';
import { Paper } from '@/shell/ui/Paper';
import { PartBoundary } from '@/shell/ui/PartBoundary';
import { VariableHeightDivider } from '@/shell/ui/VariableHeightDivider';
import { useOptionalText } from '@/translations/hasText';
import { useReactiesOfPage } from '../useReactiesOfPage';
import './lists.css';

interface AanbiedingItemProps {
  aanbieding: Aanbieding;
  /** Come later; their line has its room already. */
  reacties?: Reactie[];
}

/**
 * Links by the id of the offer, not of the dwelling or the toewijzing. The district is dropped
 * where its name equals that of the city, so that a card does not show one name twice.
 */
const AanbiedingItem = ({ aanbieding, reacties }: AanbiedingItemProps) => {
  const { t } = useTranslation();
  const optionalText = useOptionalText();
  const showsProgress = useShowTrackAndTrace();
  const { toewijzing, type, id } = aanbieding;
  const { woning, status } = toewijzing;
  const { categorie } = woning.type;
  // Takes the first picture. Without any, `picture` is undefined, and the image gets neither a
  // source nor a label.
  const [picture] = woning.afbeeldingen;
  // Undefined both while the reactions load and when none of them matches. The footer therefore
  // looks at `reacties` as well to tell the two apart.
  const reactie = reacties?.find((other) => other.toewijzing.id === toewijzing.id);
  // Once the reactions are known, a result of 0 or undefined takes the whole line away. Before
  // that, the line stands with its label.
  const candidates = getAantalKandidatenVoorMij(reactie);
  return (
    <VoxDwellingCard
      horizontal
      allowWrapping
      className="reaction-card"
      street={woning.adres.straatnaam}
      houseNumber={getHouseNumber(woning.adres)}
      style={{ minHeight: DWELLING_CARD_HEIGHT, '--vox-card-status-background': 'var(--vox-color-warning)' }}
      link={`/aanbiedingen/${id}`}
    >
      <CitySlot
        city={woning.plaats?.naam}
        district={woning.wijk?.naam === woning.plaats?.naam ? undefined : woning.wijk?.naam}
      />
      <OfferListImage slot="media" src={picture?.locatie} alt={picture?.label} addBaseUrl={false} />
      <AanbiedingActieVereist slot="status" aanbieding={aanbieding} />
      <span slot="description">
        {t('reactieEenheidEigenaarVia')} {woning.verhuurder?.naam}
      </span>
      <div slot="footer" className="reaction-card__line">
        {showsProgress && <ProgressArrows statusCode={status.code} woningTypeCategorie={categorie} />}
        <span>{optionalText(`AreYouInterested-${type.naam}-${status.code}-${categorie}`)}</span>
        {(candidates || !reacties) && (
          <span className="reaction-card__candidates outside-text">
            {t('reactie-item-label-kandidaten-voor-mij')}: {candidates}
          </span>
        )}
      </div>
    </VoxDwellingCard>
  );
};

/** The dwellings that are offered to the home seeker. */
export const Aanbiedingen = ({ aanbiedingen }: { aanbiedingen: Aanbieding[] }) => {
  const { t } = useTranslation();
  const { data, isError } = useReactiesOfPage();
  // Three outcomes: the reactions if there are some, also when a later fetch failed; an empty list
  // after a failure without data, so that the cards stop keeping room for the candidates;
  // undefined while the answer is still awaited, which keeps that room.
  const reacties = data?.data ?? (isError ? [] : undefined);
  return (
    <Paper grow={false}>
      <Paper.Section breakout>
        <div className="reactions-title">
          <h2 id="endCandidacy-title" className="vox-headline-md">
            {t('endCandidacy')}
          </h2>
        </div>
        <ul className="reactions-list" aria-labelledby="endCandidacy-title">
          {aanbiedingen.map((aanbieding) => (
            <li key={aanbieding.id}>
              <PartBoundary name={`offer made ${aanbieding.id}`}>
                <VoxDivider className="vox-margin-0" />
                <AanbiedingItem aanbieding={aanbieding} reacties={reacties} />
              </PartBoundary>
            </li>
          ))}
        </ul>
        <VariableHeightDivider dividerHeight={3} />
      </Paper.Section>
    </Paper>
  );
};
