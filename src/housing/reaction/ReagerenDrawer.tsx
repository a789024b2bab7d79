import { useTranslation } from 'react-i18next';
import { VoxButton, VoxContentReveal, VoxLink } from 'vox-design-system/react';
import { historyRef } from '@/app/navigation/historyRef';
import { CentredSpinner } from '@/shell/ui/CentredSpinner';
import { Drawer } from '@/shell/ui/Drawer';
import { DrawerError } from '@/shell/ui/DrawerError';
import { FormattedDateTime } from '@/shell/ui/FormattedDateTime';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { DwellingCard } from '../dwelling-card/DwellingCard';
import { RemainingTimeBadge } from '../dwelling-card/RemainingTimeBadge';
import { useErrorText } from '../hooks/useErrorText';
import { usePortalConfiguration } from '../hooks/usePortalConfiguration';
import { ModelAantalReactiesTonen, ModelCategorieCode, type Offer } from '../records/advertentie';
import type { Reactie } from '../records/reactie';
import './reaction.css';

const HOME_EXCHANGE = 'woningruil';
/** Customers name the category of a draw in either way. */
const DRAWS: (string | undefined)[] = [ModelCategorieCode.RANDOM, 'loting'];

/** Customers have texts for each kind of dwelling and each way to allocate it. */
const useAddedKey = ({ dwellingType, model }: Offer) => {
  const { i18n } = useTranslation();
  return (part: 'titel' | 'content') =>
    [`${dwellingType.categorie}_${model.code}_${part}`, `${dwellingType.categorie}_${part}`]
      .flatMap((end) => [`reactionadded${end}`, `ReactionAdded${end}`])
      .find((key) => i18n.exists(key));
};

const Position = ({ offer, reactie }: { offer: Offer; reactie: Reactie }) => {
  const { t } = useTranslation();
  const { model, numberOfReactions } = offer;
  const category = model.categorie?.code ?? model.modelCategorie?.code;
  const isRandom = category === ModelCategorieCode.RANDOM;
  const isShown =
    model.aantalReactiesTonen !== ModelAantalReactiesTonen.NEE &&
    !!reactie.positie &&
    numberOfReactions !== null;
  if (!isShown && !isRandom) return null;
  return (
    <div className="vox-margin-y-3">
      <strong>
        {t(`offerPage.reactieGeplaatst.positie.${DRAWS.includes(category) ? 'random' : 'voorlopig'}`)}
      </strong>
      {isShown && (
        <HtmlTranslation
          code="ReactedPositionInList"
          options={{ voorlopigepositie: reactie.positie, aantalposities: numberOfReactions }}
        />
      )}
    </div>
  );
};

interface PlacedProps {
  offer: Offer;
  reactie: Reactie;
  onClose: () => void;
  onWithdraw: () => void;
}

const Placed = ({ offer, reactie, onClose, onWithdraw }: PlacedProps) => {
  const { t } = useTranslation();
  const keyOf = useAddedKey(offer);
  const titel = keyOf('titel');
  const content = keyOf('content');
  const { model, closingDate } = offer;
  const isExchange = model.code === HOME_EXCHANGE;
  const follow = () => {
    onClose();
    historyRef.current.push(`/reactions/${reactie.id}`);
  };
  return (
    <>
      {titel && <HtmlTranslation code={titel} className="vox-headline-sm" />}
      {content && (
        <VoxContentReveal minHeight={100} openText={t('readLess')} closedText={t('readMore')}>
          <HtmlTranslation code={content} />
        </VoxContentReveal>
      )}
      <div className="bordered-card vox-margin-y-3">
        <DwellingCard offer={offer} reactie={reactie} horizontal />
      </div>
      <Position offer={offer} reactie={reactie} />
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
        <HtmlTranslation code={`ReactionAddedwoning_${model.code}`} />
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
  reactie?: Reactie;
  offer: Offer;
  toonReagerenDrawer: boolean;
  onCloseToevoegenDrawer: () => void;
  reactieOngedaanMaken: () => void;
  reactieWordtToegevoegd: boolean;
  reactieWordtVerwijderd: boolean;
  reactieToevoegenError?: unknown;
  reactieVerwijderenError?: unknown;
}

/** How placing a reaction ends. */
export const ReagerenDrawer = ({
  reactie,
  offer,
  toonReagerenDrawer,
  onCloseToevoegenDrawer: close,
  reactieOngedaanMaken,
  reactieWordtToegevoegd,
  reactieWordtVerwijderd,
  reactieToevoegenError,
  reactieVerwijderenError,
}: ReagerenDrawerProps) => {
  const { t } = useTranslation();
  const errorText = useErrorText();
  const { maxAantalReacties } = usePortalConfiguration();
  const isBusy = reactieWordtToegevoegd || reactieWordtVerwijderd;

  const getContent = () => {
    if (isBusy) return undefined;
    if (reactieVerwijderenError) {
      return (
        <DrawerError
          title={t('reactieVerwijderenError.nietVerwijderd')}
          message={errorText(reactieVerwijderenError)}
          closeText={t('reactieVerwijderenError.sluiten')}
          onClose={close}
        />
      );
    }
    if (reactieToevoegenError) {
      return (
        <DrawerError
          title={t('reactieToevoegenError.nietGeplaatst')}
          message={errorText(reactieToevoegenError, { max: maxAantalReacties })}
          closeText={t('reactieToevoegenError.sluiten')}
          onClose={close}
        />
      );
    }
    return (
      reactie && <Placed offer={offer} reactie={reactie} onClose={close} onWithdraw={reactieOngedaanMaken} />
    );
  };
  return (
    <Drawer
      open={toonReagerenDrawer}
      onClose={close}
      transitionDuration={0}
      aria-label={t('offerPage.reactieGeplaatst.header')}
    >
      {getContent() ?? <CentredSpinner />}
    </Drawer>
  );
};
