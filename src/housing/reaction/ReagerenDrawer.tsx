/*
 * Tells in a drawer how placing a reaction ended, and how withdrawing it went if that failed.
 * Until there is an outcome it shows a spinner; a finished one with an id brings up Placed, any
 * other an error. Placed fetches the reaction by that id, because the position may follow later,
 * and hands it to the dwelling card and to Position. The parent owns whether the drawer is wanted
 * and both outcomes; the drawer itself only remembers whether its content still has to be drawn
 * while it slides away.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton, VoxContentReveal, VoxDrawer, VoxLink, VoxSkeletonText } from 'vox-design-system/react';
import { BackButtonPriority, useHardwareBackButton } from '@/app/navigation/hardwareBackButton';
import { historyRef } from '@/app/navigation/historyRef';
import { usePageIsInView } from '@/app/navigation/pageLocation';
import type { Outcome } from '@/app/request/useChange';
import { focusFrontPage } from '@/shell/routing/pageFocus';
import { CentredSpinner } from '@/shell/ui/CentredSpinner';
import '@/shell/ui/Drawer.css';
import { DrawerError } from '@/shell/ui/DrawerError';
import { FormattedDateTime } from '@/shell/ui/FormattedDateTime';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { SafeHtml } from '@/shell/ui/SafeHtml';
import { StatusMessage } from '@/shell/ui/StatusMessage';
import { useOptionalText } from '@/translations/hasText';
import { DwellingCard } from '../dwelling-card/DwellingCard';
import { RemainingTimeBadge } from '../dwelling-card/RemainingTimeBadge';
import { useOutcomeText } from '../hooks/useErrorText';
import { usePortalConfiguration } from '../hooks/usePortalConfiguration';
import { useReactie } from '../hooks/useReactie';
import { ModelAantalReactiesTonen, ModelCategorieCode, type Offer } from '../records/advertentie';
import type { Reactie } from '../records/reactie';
import './reaction.css';
import { useReactieToevoegenButtonTitle } from './useReactieToevoegenButtonTitle';

/**
 * Compared with the code of the model. In Placed such a reaction gets a text of its own in place
 * of the link to follow it, and no button to withdraw it.
 */
const HOME_EXCHANGE = 'woningruil';
/** Customers name the category of a draw in either way. */
const DRAWS: (string | undefined)[] = [ModelCategorieCode.RANDOM, 'loting'];

/** Customers have texts for each kind of dwelling and each way to allocate it; an empty one counts. */
const useAddedText = ({ dwellingType, model }: Offer) => {
  // Builds six keys, those with the model code first. Category "a" with code "b" gives for "titel"
  // reactionaddeda_b_titel, ReactionAddeda_b_titel and the first one in lower case, and then the
  // same three without "_b". The lower-case form differs only if the category or the code has
  // capitals.
  const optionalText = useOptionalText();
  return (part: 'titel' | 'content') =>
    optionalText(
      [`${dwellingType.categorie}_${model.code}_${part}`, `${dwellingType.categorie}_${part}`].flatMap(
        (end) => [`reactionadded${end}`, `ReactionAdded${end}`, `reactionadded${end}`.toLowerCase()],
      ),
    );
};

interface PositionProps {
  offer: Offer;
  reactie?: Reactie;
  /** Its position comes a moment after the reaction was placed. */
  isAwaited: boolean;
}

const Position = ({ offer, reactie, isAwaited }: PositionProps) => {
  const { t } = useTranslation();
  const { model, numberOfReactions: count } = offer;
  const category = model.categorie?.code ?? model.modelCategorie?.code;
  const isRandom = category === ModelCategorieCode.RANDOM;
  // A count of 0 is still told; only a missing one is not. The type check also matters further
  // down, where Math.max needs a real number.
  const isTold = model.aantalReactiesTonen !== ModelAantalReactiesTonen.NEE && typeof count === 'number';
  // Goes before the test for a position, or the block would be absent while waiting and push the
  // rest down once the position arrives.
  if (isTold && isAwaited) return <VoxSkeletonText lines={2} className="vox-margin-y-3" />;
  const position = isTold && reactie?.positie;
  // A draw keeps its heading without a position. This goes by the RANDOM code alone: a category
  // called "loting" gets the same heading, but only together with a position.
  if (!position && !isRandom) return null;
  // Position 8 with a count of 7 is shown as 8 of 8, while position 3 with a count of 12 stays 3
  // of 12.
  return (
    <div className="vox-margin-y-3">
      <strong>
        {t(`offerPage.reactieGeplaatst.positie.${DRAWS.includes(category) ? 'random' : 'voorlopig'}`)}
      </strong>
      {!!position && (
        <HtmlTranslation
          code="ReactedPositionInList"
          options={{
            voorlopigepositie: position,
            // The advert may not have counted this reaction yet.
            aantalposities: Math.max(position, count),
          }}
        />
      )}
    </div>
  );
};

interface PlacedProps {
  offer: Offer;
  reactieId: number;
  reactie?: Reactie;
  onClose: () => void;
  onWithdraw: () => void;
}

const Placed = ({ offer, reactieId, reactie: known, onClose, onWithdraw }: PlacedProps) => {
  const { t } = useTranslation();
  const optionalText = useOptionalText();
  const addedText = useAddedText(offer);
  const titel = addedText('titel');
  const content = addedText('content');
  // The reaction from the parent stands in for as long as the fetched one is undefined, so the
  // card need not wait for the request.
  const { currentData: reactie = known, isFetching } = useReactie(reactieId);
  const { model, closingDate } = offer;
  const isExchange = model.code === HOME_EXCHANGE;
  // Closes before it leaves. If the parent still wanted the drawer open, it would come back as
  // soon as this page is in view again.
  const follow = () => {
    onClose();
    historyRef.current.push(`/reactions/${reactieId}`);
  };
  // The standard heading appears only if the customer has neither a title nor a content text. A
  // content text alone is shown without a heading.
  return (
    <>
      {!titel && !content && <h2 className="vox-headline-sm">{t('offerPage.reactieGeplaatst.header')}</h2>}
      {titel && <SafeHtml html={titel} className="vox-headline-sm" />}
      {content && (
        <VoxContentReveal minHeight={100} openText={t('readLess')} closedText={t('readMore')}>
          <SafeHtml html={content} />
        </VoxContentReveal>
      )}
      <div className="bordered-card vox-margin-y-3">
        <DwellingCard offer={offer} reactie={reactie} horizontal />
      </div>
      <Position offer={offer} reactie={reactie} isAwaited={!reactie?.positie && isFetching} />
      {model.einddatumTonen && closingDate && (
        <div className="vox-margin-y-3">
          <div>{t('offerPage.reactieGeplaatst.definitievePositie')}</div>
          <FormattedDateTime
            value={closingDate}
            formatting={{
              year: 'numeric',
              month: 'long',
              day: 'numeric',
              hour: 'numeric',
              minute: 'numeric',
            }}
          />{' '}
          <RemainingTimeBadge closingDate={closingDate} />
        </div>
      )}
      {isExchange ? (
        <SafeHtml html={optionalText(`ReactionAddedwoning_${model.code}`)} />
      ) : (
        <p>
          {t('offerPage.reactieGeplaatst.verhuurprocesVolgen')}{' '}
          <VoxLink onVoxClick={follow}>{t('offerPage.reactieGeplaatst.volgReactiesLink')}</VoxLink>
        </p>
      )}
      <div className="drawer-buttons">
        {!isExchange && (
          <VoxButton variant="outlined" preset="secondary" onVoxClick={onWithdraw}>
            {t('offerPage.reactieGeplaatst.reactieIntrekken')}
          </VoxButton>
        )}
        <VoxButton preset="success" onVoxClick={onClose}>
          {t('offerPage.reactieGeplaatst.confirmButton')}
        </VoxButton>
      </div>
    </>
  );
};

interface ReagerenDrawerProps {
  offer: Offer;
  reactie?: Reactie;
  toonReagerenDrawer: boolean;
  onCloseToevoegenDrawer: () => void;
  reactieOngedaanMaken: (reactieId: number) => void;
  /** How placing the reaction ended, and how withdrawing it did. Until then there is nothing to tell. */
  toevoegen?: Outcome<{ id: number }>;
  verwijderen?: Outcome<void>;
}

/** How placing a reaction ends. */
export const ReagerenDrawer = ({
  offer,
  reactie,
  toonReagerenDrawer,
  onCloseToevoegenDrawer: close,
  reactieOngedaanMaken,
  toevoegen,
  verwijderen,
}: ReagerenDrawerProps) => {
  const { t } = useTranslation();
  const outcomeText = useOutcomeText();
  const { maxAantalReacties } = usePortalConfiguration();
  const buttonTitle = useReactieToevoegenButtonTitle(offer);
  // Present only once placing is done; the header, the status message and the choice between
  // Placed and the spinner all hang on it.
  const reactieId = toevoegen?.state === 'done' ? toevoegen.data?.id : undefined;

  // It lies over all pages: over another than its own it would hide the unlock page, for instance.
  const isOpen = usePageIsInView() && toonReagerenDrawer;
  // Stays true after isOpen turns false, so the content does not vanish while the drawer is still
  // sliding away. It is set during render, which makes React render again at once, and the test on
  // isDrawn keeps that from repeating endlessly.
  const [isDrawn, setDrawn] = useState(isOpen);
  if (isOpen && !isDrawn) setDrawn(true);
  // Windows lie beneath it.
  useHardwareBackButton(BackButtonPriority.WINDOW + 1, close, isOpen);
  // Runs when the drawer is fully hidden. If it was opened again in the meantime, the content must
  // stay and the focus must not move to the page.
  const tidyUp = ({ currentTarget }: Event) => {
    if (isOpen) return;
    setDrawn(false);
    focusFrontPage(currentTarget as Element);
  };

  // A withdrawal that is not done goes before the placing, which by then has usually succeeded and
  // would yield no failure. Once the withdrawal is done, the outcome of placing counts again.
  const getFailure = () => {
    const [outcome, title, closeText] =
      verwijderen && verwijderen.state !== 'done'
        ? [verwijderen, t('reactieVerwijderenError.nietVerwijderd'), t('reactieVerwijderenError.sluiten')]
        : [toevoegen, t('reactieToevoegenError.nietGeplaatst'), t('reactieToevoegenError.sluiten')];
    if (!outcome || outcome.state === 'done') return undefined;
    const text = outcomeText(outcome, { max: maxAantalReacties });
    // A refusal has a reason to tell, so it goes under the general title. For other failures the
    // text is itself the title and the message stays empty.
    return outcome.state === 'refused'
      ? { title, message: text, closeText }
      : { title: text, message: '', closeText };
  };
  // Can exist next to reactieId: if withdrawing fails after the reaction was placed, the error
  // stands above the Placed view, which keeps its button to try again.
  const failure = getFailure();
  const header = t('offerPage.reactieGeplaatst.header');
  // If the page goes out of view, isOpen is false already when the drawer hides. So close is not
  // called, and the wish of the parent to show it is kept.
  return (
    <VoxDrawer
      open={isOpen}
      // It also hides with its page, and comes back with it.
      onVoxDrawerHide={() => isOpen && close()}
      onVoxDrawerHidden={tidyUp}
    >
      {isDrawn && (
        <>
          <span slot="header" className="visually-hidden">
            {failure?.title ?? (reactieId ? header : buttonTitle)}
          </span>
          <StatusMessage>{reactieId ? header : undefined}</StatusMessage>
          {failure && <DrawerError {...failure} onClose={close} />}
          {reactieId && (
            <Placed
              offer={offer}
              reactieId={reactieId}
              reactie={reactie}
              onClose={close}
              onWithdraw={() => reactieOngedaanMaken(reactieId)}
            />
          )}
          {!failure && !reactieId && <CentredSpinner />}
        </>
      )}
    </VoxDrawer>
  );
};
