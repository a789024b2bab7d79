/*
 * Builds the coloured bands that tell what is special about an advert: extra offer, flexible rent
 * and a label of its own. AdvertentieActielabels decides which of the three apply and draws them
 * in that order, or nothing if none does. Each band ends up in ActionLabel, which draws the frame;
 * the flexible and own-label variants add their text and an info icon. The arrow settings travel
 * along untouched as the rest props.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxIcon } from 'vox-design-system/react';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { InfoIcon } from '@/shell/ui/InfoIcon';
import { SafeHtml } from '@/shell/ui/SafeHtml';
import { useFormatEuro } from '../dwelling-card/formatEuro';
import {
  type Advertentie,
  isGewoneAdvertentie,
  isProjectAanbod,
  type Offer,
  type ProjectOffer,
} from '../records/advertentie';
import type { Reactie } from '../records/reactie';
import './ActionLabels.css';

/** Where the arrow of the first band stands, in px. */
interface BandSettings {
  arrowSize?: number;
  arrowOffset?: number;
}

interface ActionLabelProps extends BandSettings {
  children: ReactNode;
  secondaryContent?: ReactNode;
}

/**
 * The numbers become CSS custom properties with a unit, so 24 and 32 reach the stylesheet as
 * "24px" and "32px". A caller that leaves them out, or passes undefined, gets these defaults.
 */
const ActionLabel = ({ children, secondaryContent, arrowSize = 24, arrowOffset = 32 }: ActionLabelProps) => (
  <div
    className="action-label"
    style={{ '--arrow-size': `${arrowSize}px`, '--arrow-offset': `${arrowOffset}px` }}
  >
    <div className="vox-headline-xs">{children}</div>
    {secondaryContent}
  </div>
);

interface FlexibeleHuurProps extends BandSettings {
  offer: Offer;
  reactie?: Reactie;
}

/** Whether the rent is lowered to what the home seeker can afford. */
const FlexibeleHuurActieLabel = ({ offer, reactie, ...band }: FlexibeleHuurProps) => {
  const { t } = useTranslation();
  const euro = useFormatEuro();
  const woning = reactie?.toewijzing.woning;
  // The rent from the reaction goes before the one in the advert. With || a rent of 0 also falls
  // through: 0 in the reaction and 550 in the advert shows 550.
  const rent = woning?.flexibeleNettoHuur || offer.reactionData.aangepasteNettoHuurprijs;
  // One of the two is enough. Without a reaction woning is undefined, and the advert alone
  // decides.
  const isLowered = [woning, offer.reactionData].some((data) => data?.rechtOpHuurprijsverlaging);
  if (!isLowered) {
    return (
      <ActionLabel
        {...band}
        secondaryContent={
          <InfoIcon>
            <HtmlTranslation code="HuurprijsverlagingToelichtingIngelogdZonder" />
          </InfoIcon>
        }
      >
        {t('offerDetails.GeenRechtOpHuurprijsverlaging')}
      </ActionLabel>
    );
  }
  // The old and new rent show only if there is a net rent to cross out; the !! keeps a net rent of
  // 0 from being drawn as a bare "0".
  return (
    <ActionLabel
      {...band}
      secondaryContent={
        <InfoIcon>
          <HtmlTranslation code="HuurprijsverlagingToelichtingIngelogdMet" />
        </InfoIcon>
      }
    >
      {t('offerDetails.RechtOpHuurprijsverlaging')}{' '}
      {!!offer.netRent && (
        <span className="action-label__rents">
          <s dir="ltr">{euro(offer.netRent)}</s>
          <VoxIcon name="arrow-right" library="fa-regular" size={4} />
          <span dir="ltr">{euro(rent)}</span>
        </span>
      )}
    </ActionLabel>
  );
};

type LabelledAdvert = Advertentie | ProjectOffer;

/**
 * Not every member of the union has an actionLabel, hence the check with "in" before it is read.
 */
const getOwnLabel = (advertentie: LabelledAdvert) =>
  'actionLabel' in advertentie ? advertentie.actionLabel?.localizedLabel : undefined;

const StandaardActieLabel = ({ advertentie, ...band }: BandSettings & { advertentie: LabelledAdvert }) => {
  // False, empty or missing all leave out the info icon, as the && below then yields nothing
  // visible.
  const explanation = 'actielabelToelichting' in advertentie && advertentie.actielabelToelichting;
  return (
    <ActionLabel
      {...band}
      secondaryContent={
        explanation && (
          <InfoIcon>
            <SafeHtml html={explanation} />
          </InfoIcon>
        )
      }
    >
      {getOwnLabel(advertentie)}
    </ActionLabel>
  );
};

interface AdvertentieActielabelsProps extends BandSettings {
  advertentie: LabelledAdvert;
  reactie?: Reactie;
  className?: string;
}

/** What is special about an advert, in bands below its card or price. */
export const AdvertentieActielabels = ({
  advertentie,
  reactie,
  className = '',
  ...band
}: AdvertentieActielabelsProps) => {
  const { t } = useTranslation();
  const hasOwnLabel = !!getOwnLabel(advertentie);
  const isExtra = !isProjectAanbod(advertentie) && advertentie.isExtraAanbod;
  // Either flag will do, but only for an ordinary advert; this check also narrows the type to what
  // FlexibeleHuurActieLabel takes as its offer.
  const isFlexible =
    isGewoneAdvertentie(advertentie) &&
    (reactie?.toewijzing.woning.flexibelHurenActief || advertentie.flexibelHurenActief);
  // Without this an advert with no bands would leave an empty wrapper in the page.
  if (!hasOwnLabel && !isExtra && !isFlexible) return null;
  return (
    <div className={`action-labels ${className}`.trimEnd()}>
      {isExtra && <ActionLabel {...band}>{t('extraAanbodFilterTitle')}</ActionLabel>}
      {isFlexible && <FlexibeleHuurActieLabel offer={advertentie} reactie={reactie} {...band} />}
      {hasOwnLabel && <StandaardActieLabel advertentie={advertentie} {...band} />}
    </div>
  );
};
