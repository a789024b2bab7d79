/*
 * Renders the block about reacting to an offer: the deadline, the position among the others, and
 * explanations that go with them. OfferRespond works out from the portal configuration, the offer
 * and the clock which parts apply, then joins those with dividers under one heading. The deadline
 * and the position carry the block: if neither may be shown, the other parts stay away too.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxContentReveal } from 'vox-design-system/react';
import { useHasPassed } from '@/app/hooks/useClock';
import { useFormatDate } from '@/app/text/useFormatDate';
import { RemainingTimeBadge } from '@/housing/dwelling-card/RemainingTimeBadge';
import { usePortalConfiguration } from '@/housing/hooks/usePortalConfiguration';
import { useZoekende } from '@/housing/hooks/useZoekende';
import { ModelAantalReactiesTonen, type Offer } from '@/housing/records/advertentie';
import type { Reactie } from '@/housing/records/reactie';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { joinWithDivider } from '@/shell/ui/joinWithDivider';
import { Paper } from '@/shell/ui/Paper';
import { SafeHtml } from '@/shell/ui/SafeHtml';
import { VariableHeightDivider } from '@/shell/ui/VariableHeightDivider';
import { LabelWithField } from '../sections/fields';
import { ReactionPosition, usePositionTexts } from './ReactionPosition';
import './respond.css';

/**
 * The explicit space before the badge is needed, because JSX drops the line break between the two
 * expressions.
 */
const ReagerenMogelijkTot = ({ closingDate }: { closingDate: Date }) => {
  const { t } = useTranslation();
  const formatDate = useFormatDate();
  return (
    <LabelWithField
      label={t('ReagerenPossibleUntil')}
      field={
        <>
          {formatDate(closingDate, {
            year: 'numeric',
            month: 'long',
            day: 'numeric',
            hour: 'numeric',
            minute: 'numeric',
          })}{' '}
          <RemainingTimeBadge closingDate={closingDate} />
        </>
      }
    />
  );
};

/**
 * The label is a translation key, while the children are ready to render.
 */
const LongText = ({ label, children }: { label: string; children: ReactNode }) => {
  const { t } = useTranslation();
  return (
    <LabelWithField
      label={t(label)}
      field={
        <VoxContentReveal openText={t('LessDescription')} closedText={t('MoreDescription')}>
          {children}
        </VoxContentReveal>
      }
    />
  );
};

/**
 * Tells whether to explain how income can be substantiated through MijnOverheid. While the profile
 * is not loaded its flag is undefined, which counts as not yet substantiated, so the explanation
 * can show until the profile arrives.
 */
const useShowsMijnOverheid = (offer: Offer) => {
  const { inkomenOphalenViaMijnOverheidActief } = usePortalConfiguration();
  const profiel = useZoekende().data?.profiel;
  return (
    !!inkomenOphalenViaMijnOverheidActief &&
    !profiel?.heeftElkHuishoudLidMetMijnOverheidOnderbouwdInkomen &&
    offer.rentBuy === 'Huur' &&
    !!offer.reactionData.kanReageren
  );
};

/** Until when one can react, and how many did. */
export const OfferRespond = ({ offer, reactie }: { offer: Offer; reactie?: Reactie }) => {
  const { t } = useTranslation();
  const { hideReactionData } = usePortalConfiguration();
  const isOver = useHasPassed(offer.closingDate);
  // The hook comes first in this chain on purpose: behind !reactie it would run on some renders
  // and not on others, which React does not allow.
  const showsMijnOverheid = useShowsMijnOverheid(offer) && !reactie && !isOver;
  const { model, closingDate, reactionData } = offer;
  const showsDeadline = model.einddatumTonen && !!closingDate;
  // Any one of these conditions is enough to hide the position, and then no verdict is requested
  // for it either.
  const showsPosition =
    offer.rentBuy === 'Huur' &&
    !hideReactionData &&
    !reactionData.openExterneLink &&
    !model.advertentieSluitenNaEersteReactie &&
    model.aantalReactiesTonen !== ModelAantalReactiesTonen.NEE;
  // Called even when the position is hidden, since a hook cannot be conditional; skip makes it
  // return an empty list.
  const positionTexts = usePositionTexts(offer, { reactie, isOver, skip: !showsPosition });
  // Has to stay below the last hook, or the number of hooks would differ between renders.
  if (!showsDeadline && !showsPosition) return null;

  const details = offer.woningruilprofiel?.bijzonderheden;
  // A part that does not apply is a falsy value in this array. The others carry a key, as React
  // needs one for elements that are rendered from an array.
  const items = joinWithDivider(
    [
      showsDeadline && <ReagerenMogelijkTot key="deadline" closingDate={closingDate} />,
      showsMijnOverheid && (
        <LongText key="income" label="InkomenOnderbouwenViaMijnOverheidTitel">
          <HtmlTranslation code="InkomenOnderbouwenViaMijnOverheid" />
        </LongText>
      ),
      positionTexts.length > 0 && <ReactionPosition key="position" offer={offer} texts={positionTexts} />,
      details && (
        <LabelWithField
          key="details"
          label={t('woningruilBijzonderheden')}
          field={<SafeHtml html={details} />}
        />
      ),
      offer.isWoningruil && (
        <LongText key="exchange" label="woningruilToelichting">
          <HtmlTranslation code="woningruilToelichtingTekst" />
        </LongText>
      ),
    ],
    undefined,
    'respond__divider',
  );
  // Possible when the position may be shown but has no texts, for instance with an unknown count
  // and no reaction.
  if (items.length === 0) return null;
  return (
    <Paper color="transparent" className="respond">
      <VariableHeightDivider dividerHeight={2} />
      <h2 className="vox-headline-md respond__title">{t('React')}</h2>
      {items}
    </Paper>
  );
};
