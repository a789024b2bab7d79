/*
 * Lays out the overview of one reaction, from the pictures and the landlord down to the buttons at
 * the bottom. The reaction is required and is enough for the head and the status. The offer may be
 * absent; the parts that depend on it then use data of the reaction, show the placeholder they
 * were given or stay out. No state is kept here: the motivation window is opened through the
 * parent's ref, and the progress tab through a callback.
 */
import { memo, type ReactNode, type RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton, VoxDivider, VoxLink } from 'vox-design-system/react';
import { missingPicture } from '@/housing/advert/missingPicture';
import { ProgressArrows } from '@/housing/dwelling-card/ProgressArrows';
import { useShowTrackAndTraceForReaction } from '@/housing/hooks/usePortalConfiguration';
import { ReactionBottomButtons } from '@/housing/reaction/ReactionBottomButtons';
import { ReactionStatusContainer } from '@/housing/reaction/ReactionStatusContainer';
import { useReactieStatusTexts } from '@/housing/reaction/useReactieStatusTexts';
import type { Offer } from '@/housing/records/advertentie';
import type { Reactie } from '@/housing/records/reactie';
import { WoningKenmerken } from '@/offer-details/offer/WoningKenmerken';
import { AdvertentieCarousel } from '@/offer-details/sections/AdvertentieCarousel';
import { SafeHtml } from '@/shell/ui/SafeHtml';
import { VariableHeightDivider } from '@/shell/ui/VariableHeightDivider';
import { LandlordLogo } from '../process/LandlordLogo';
import type { MotivationWindow } from './MotivatieBekijkenModal';
import { ReactionPriority } from './ReactionPriority';
import './reactionPage.css';

interface ReactionOverviewProps {
  reactie: Reactie;
  /** Comes later than the reaction. */
  offer?: Offer;
  /** Stands in for what can't be shown yet without it. */
  offerIsAwaited: ReactNode;
  /**
   * Filled by the window that the parent renders beside the page, and null until that has mounted,
   * hence the optional call on click.
   */
  modalRef: RefObject<MotivationWindow | null>;
  /**
   * Undefined when there is no progress tab to go to; the link beside the status heading is then
   * not rendered.
   */
  onShowTrackAndTrace?: () => void;
}

/**
 * Takes the first source that has something: the pictures of the offer, then the main picture in
 * the reaction, then the placeholder. An offer with an empty list falls through just like an
 * absent offer, because a length of 0 is falsy too.
 */
const ReactionPictures = ({ reactie, offer }: Pick<ReactionOverviewProps, 'reactie' | 'offer'>) => {
  if (offer?.pictures.length) return <AdvertentieCarousel pictures={offer.pictures} addEndpoint />;
  const { hoofdAfbeelding } = reactie.toewijzing.woning;
  // A null or undefined main picture passes through unchanged, which is what lets the next line
  // choose the placeholder.
  const picture = hoofdAfbeelding && { uri: hoofdAfbeelding.locatie, label: hoofdAfbeelding.label };
  return <AdvertentieCarousel pictures={[picture ?? missingPicture()]} />;
};

export const ReactionOverview = memo(
  ({ reactie, offer, offerIsAwaited, modalRef, onShowTrackAndTrace }: ReactionOverviewProps) => {
    const { t } = useTranslation();
    // Each text is also its own React key below, so the list must not hold the same text twice.
    const texts = useReactieStatusTexts(reactie);
    // Governs the arrows only. The link depends on onShowTrackAndTrace, for which the parent also
    // looks at the offer's model, so the arrows can appear without the link.
    const showsProgress = useShowTrackAndTraceForReaction(reactie);
    const { status, woning } = reactie.toewijzing;
    return (
      <>
        <ReactionPictures reactie={reactie} offer={offer} />
        <div className="reaction-head">
          {t('reactie-item-verhuurder')}:
          <LandlordLogo {...(offer?.corporation ?? { name: woning.verhuurder })} />
          <ReactionStatusContainer reaction={reactie} />
        </div>
        <VariableHeightDivider dividerHeight={2} />
        <div className="reaction-row">
          <h2 className="vox-headline-sm vox-margin-0">{t('status')}</h2>
          {onShowTrackAndTrace && <VoxLink onVoxClick={onShowTrackAndTrace}>{t('trackProgress')}</VoxLink>}
        </div>
        <VoxDivider className="vox-margin-0" />
        <div className="reaction-status-texts">
          {showsProgress && (
            <ProgressArrows statusCode={status} woningTypeCategorie={woning.type.categorie} showLabel />
          )}
          {texts.map((text) => (
            <SafeHtml key={text} html={text} />
          ))}
          {offer?.model.motiverenBijReagerenActief && reactie.motivatie && (
            <VoxButton variant="text" onVoxClick={() => modalRef.current?.show()}>
              {t('reactie-item-bekijk-motivatie')}
            </VoxButton>
          )}
        </div>
        {offer && <ReactionPriority reaction={reactie} offer={offer} />}
        <VariableHeightDivider dividerHeight={2} />
        {offer ? <WoningKenmerken offer={offer} reactie={reactie} /> : offerIsAwaited}
        <ReactionBottomButtons woningId={woning.id} reactie={reactie} offerId={woning.id} />
      </>
    );
  },
);
