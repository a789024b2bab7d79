/*
 * Fills a horizontal dwelling card with the dwelling of a reaction and the progress of that
 * reaction. Address, picture and landlord come straight from the allocation; StatusLine and Badges
 * both go into the footer slot, in that order. Both of them split on whether the reaction is
 * historical: if so, there may be a reason for refusal or cancellation and a final position in
 * plain text, if not, the number of candidates ahead and badges.
 */
import { useTranslation } from 'react-i18next';
import { VoxBadgeGroup, VoxDwellingCard } from 'vox-design-system/react';
import { capitalizer } from '@/app/text/capitalizer';
import { endSentence } from '@/app/text/endSentence';
import { SafeHtml } from '@/shell/ui/SafeHtml';
import { CitySlot } from '../dwelling-card/CitySlot';
import { DWELLING_CARD_HEIGHT } from '../dwelling-card/DwellingCard';
import { getReactieHuisnummer } from '../dwelling-card/houseNumber';
import { OfferListImage } from '../dwelling-card/OfferListImage';
import { ProgressArrows } from '../dwelling-card/ProgressArrows';
import { ReactionBadge } from '../dwelling-card/ReactionBadge';
import { RemainingTimeBadge } from '../dwelling-card/RemainingTimeBadge';
import { useShowTrackAndTraceForReaction } from '../hooks/usePortalConfiguration';
import { ModelAantalReactiesTonen } from '../records/advertentie';
import { type Reactie, ReactionType } from '../records/reactie';
import { ToewijzingStatusCode } from '../records/toewijzingStatus';
import { getAantalKandidatenVoorMij } from './getAantalKandidatenVoorMij';
import './reaction.css';
import { useReactieStatusTexts } from './useReactieStatusTexts';

const PositieHistorischeReactie = ({ reactie }: { reactie: Reactie }) => {
  const { t } = useTranslation();
  const { positie, positieIsDefinitief, toewijzing } = reactie;
  // Position 0 counts as no position, just like a missing one.
  if (!positie) return null;
  const label = capitalizer(t(positieIsDefinitief ? 'myposition-definitief' : 'myposition-voorlopig'));
  const total = toewijzing.aantalReacties ? ` ${t('of')} ${toewijzing.aantalReacties}` : '';
  // The label may end in a colon already, which is cut off so that there are not two. With the
  // label "My position:", position 3, "th" translated as "rd" and 12 reactions it becomes "My
  // position: 3rd of 12"; without a count it stops after "3rd".
  return `${label.replace(/:$/, '')}: ${positie}${t('th')}${total}`;
};

const StatusLine = ({ reactie }: { reactie: Reactie }) => {
  const { t } = useTranslation();
  // Fetched even if a reason for refusal takes the place of the texts below, because hooks have to
  // run in the same order at every render.
  const texts = useReactieStatusTexts(reactie);
  const showsProgress = useShowTrackAndTraceForReaction(reactie);
  const isHistorical = reactie.type === ReactionType.HISTORICAL;
  const { weigeringsReden } = reactie.persoonlijkeAanbiedinggegevens;
  // False for a historical reaction, which then skips the count and leaves out the line about
  // candidates.
  const candidates = !isHistorical && getAantalKandidatenVoorMij(reactie);
  const { status, woning } = reactie.toewijzing;
  return (
    <div slot="footer" className="reaction-card__line">
      {showsProgress && <ProgressArrows statusCode={status} woningTypeCategorie={woning.type.categorie} />}
      {isHistorical && weigeringsReden ? (
        `${t('reactie-item-label-geweigerd')}: ${weigeringsReden}`
      ) : (
        <SafeHtml as="span" html={texts.map(endSentence).join(' ')} />
      )}
      {candidates && (
        <span className="reaction-card__candidates outside-text">
          {t('reactie-item-label-kandidaten-voor-mij')}: {candidates}
        </span>
      )}
    </div>
  );
};

const Badges = ({ reactie }: { reactie: Reactie }) => {
  const { t } = useTranslation();
  const { aantalReacties, model, sluitingsdatum, status, annuleerReden } = reactie.toewijzing;
  if (reactie.type === ReactionType.HISTORICAL) {
    // The reason for cancellation needs both the cancelled status and a filled reason; the
    // position is shown regardless of the status.
    return (
      <div slot="footer" className="vox-caption">
        {status === ToewijzingStatusCode.GEANNULEERD && !!annuleerReden && (
          <div>
            {t('reactie-item-label-reden-annulering')}: {String(annuleerReden)}
          </div>
        )}
        <PositieHistorischeReactie reactie={reactie} />
      </div>
    );
  }
  // The badge is told to show the number of reactions whatever the model itself says about that,
  // as the setting is fixed here. Unlike the closing date in ReactionStatusContainer, the time
  // badge is asked to hide once no time remains.
  return (
    <VoxBadgeGroup slot="footer">
      <ReactionBadge
        reactie={reactie}
        aantalReacties={aantalReacties}
        modelCategorieCode={model.categorie?.code}
        aantalReactiesTonenVolgensModel={ModelAantalReactiesTonen.JA}
      />
      {sluitingsdatum && <RemainingTimeBadge closingDate={sluitingsdatum} hideIfNoTimeRemaining />}
    </VoxBadgeGroup>
  );
};

/** The dwelling that was reacted to, and how that goes. */
export const ReactionSummary = ({ reactie, link }: { reactie: Reactie; link?: string }) => {
  const { t } = useTranslation();
  const { woning } = reactie.toewijzing;
  // A district with the same name as the city is left out, so that a dwelling in Utrecht, district
  // Utrecht, does not name it twice. Without a link the card is given none; ReactionCard passes
  // the page of the reaction.
  return (
    <VoxDwellingCard
      horizontal
      allowWrapping
      className="reaction-card"
      street={woning.straatnaam}
      houseNumber={getReactieHuisnummer(woning)}
      style={{ minHeight: DWELLING_CARD_HEIGHT }}
      link={link}
    >
      <CitySlot
        city={woning.plaatsnaam}
        district={woning.wijk === woning.plaatsnaam ? undefined : woning.wijk}
      />
      <OfferListImage
        slot="media"
        src={woning.hoofdAfbeelding?.locatie}
        alt={woning.hoofdAfbeelding?.label}
        addBaseUrl={false}
      />
      <span slot="description">
        {t('reactieEenheidEigenaarVia')} {woning.verhuurder}
      </span>
      <StatusLine reactie={reactie} />
      <Badges reactie={reactie} />
    </VoxDwellingCard>
  );
};
