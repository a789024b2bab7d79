/*
 * Shows the facts that decide which dwellings suit the home seeker, as tiles for the household and
 * the income, with a remark on assets and a note below. The configuration decides which tiles
 * appear, through useShowPassendAanbodField, which is exported so that a caller can ask beforehand
 * whether there is a tile to show. Both tiles are drawn by Tile, which becomes a button if its
 * link leads somewhere. The note goes with the income tile and links to the unsuitable offers.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxIcon, VoxLink } from 'vox-design-system/react';
import { LinkService } from '@/app/browser/linkService';
import { useOnExternalLinkClick } from '@/app/browser/useOnExternalLinkClick';
import { historyRef } from '@/app/navigation/historyRef';
import { useAppSelector } from '@/app/store/hooks';
import { LabelWithField } from '@/offer-details/sections/fields';
import type { FunctionalityLink } from './functionalityLink';
import { useConfiguration, useZoekendeConfiguration } from './useConfiguration';
import './profile.css';

interface TileProps {
  header: string;
  content: ReactNode;
  link?: FunctionalityLink;
  showInAppBrowser?: boolean;
  className?: string;
}

const Tile = ({ header, content, link, showInAppBrowser = true, className = '' }: TileProps) => {
  const openLink = useOnExternalLinkClick();
  const lines = (
    <>
      <span className="vox-caption profile-tile__header">{header}</span>
      <span className="vox-headline-lg profile-tile__content">{content}</span>
    </>
  );
  // A tile without a link, or with a link of another type than these two, is plain content. This
  // check must come before the link is taken apart, since below it the link is known to exist.
  if (link?.type !== 'internal' && link?.type !== 'external') {
    return <div className={`profile-tile ${className}`.trimEnd()}>{lines}</div>;
  }
  const { url, type, loginRequired } = link;
  return (
    <button
      type="button"
      className={`profile-tile profile-tile--raised ${className}`.trimEnd()}
      onClick={({ nativeEvent: event }) => {
        // Internal links are the names of content pages within the app: a url of income leads to
        // /content/income.
        if (type === 'internal') historyRef.current.push(`/content/${url}`);
        else {
          // The native event is passed on, not React's wrapper. The header is part of from, so
          // that value changes with the language of the user.
          openLink({
            url: LinkService.forceExternal(url),
            showInAppBrowser,
            login: loginRequired,
            from: `${header}-tile`,
            event,
          });
        }
      }}
    >
      {lines}
    </button>
  );
};

interface HuishoudenTileProps {
  volwassenen: number;
  aantalMeeverhuizendeKinderen: number;
  urlMijnGegevens?: FunctionalityLink;
  className?: string;
}

const HuishoudenTile = ({
  volwassenen,
  aantalMeeverhuizendeKinderen,
  urlMijnGegevens,
  className,
}: HuishoudenTileProps) => {
  const { t } = useTranslation();
  return (
    <Tile
      header={t('profile.huishoudenLabel')}
      link={urlMijnGegevens}
      className={className}
      content={
        <>
          <VoxIcon name="person" className="profile-tile__adult" alt={t('profile.volwassenen')} />
          <span className="profile-tile__count">{volwassenen}</span>
          <VoxIcon name="person" className="profile-tile__child" alt={t('profile.kinderen')} />
          {aantalMeeverhuizendeKinderen}
        </>
      }
    />
  );
};

interface VerzamelInkomenTileProps {
  /**
   * Null means that no income is known and gives a text instead. An income of 0 is a real value
   * and is shown as an amount.
   */
  verzamelinkomen: number | null;
  urlMijnInkomen?: FunctionalityLink;
  className?: string;
}

const VerzamelInkomenTile = ({ verzamelinkomen, urlMijnInkomen, className }: VerzamelInkomenTileProps) => {
  const { t } = useTranslation();
  // Sets how the amount is grouped: 32500 reads 32.500 for nl and 32,500 for en.
  const language = useAppSelector((state) => state.language.language);
  return (
    <Tile
      header={t('profile.verzamelinkomen')}
      link={urlMijnInkomen}
      // The government's login doesn't work in the in-app browser.
      showInAppBrowser={!useConfiguration().isValidatieMijnOverheidBsnEnabled}
      className={className}
      content={
        verzamelinkomen === null ? (
          t('profile.inkomenNietBeschikbaar')
        ) : (
          <span dir="ltr">€&nbsp; {new Intl.NumberFormat(language).format(verzamelinkomen)}</span>
        )
      }
    />
  );
};

/** Which facts about the home seeker decide what is offered. */
export const useShowPassendAanbodField = () => {
  const { isAanvrager2Enabled, isMeeverhuizersEnabled } = useConfiguration();
  // Both settings must be on, because the tile counts adults and children together.
  const showHuishouden = isAanvrager2Enabled && isMeeverhuizersEnabled;
  // As long as this configuration isn't there, the income tile stays hidden.
  const showInkomen = Boolean(useZoekendeConfiguration()?.magInkomenOpgeven);
  return { show: showHuishouden || showInkomen, showHuishouden, showInkomen };
};

/**
 * Joins the props of both tiles, so a new prop of either one is asked of the caller too. The class
 * name is left out because the tiles are laid out here.
 */
type PassendAanbodFieldProps = Omit<HuishoudenTileProps & VerzamelInkomenTileProps, 'className'> & {
  heeftVermogen: boolean;
};

export const PassendAanbodField = ({
  verzamelinkomen,
  urlMijnInkomen,
  heeftVermogen,
  ...household
}: PassendAanbodFieldProps) => {
  const { t } = useTranslation();
  // The same hook that callers use, so their decision to show the field and the tiles drawn here
  // follow the same rules.
  const { showHuishouden, showInkomen } = useShowPassendAanbodField();
  const tiles = (
    <div className="profile-tiles">
      {showHuishouden && <HuishoudenTile {...household} />}
      {showInkomen && (
        <VerzamelInkomenTile verzamelinkomen={verzamelinkomen} urlMijnInkomen={urlMijnInkomen} />
      )}
    </div>
  );
  // The remark on assets doesn't depend on the tiles: it has no value of its own, just a label and
  // an explanation, and appears whenever heeftVermogen is true.
  return (
    <>
      <LabelWithField label={t('profile.passendAanbodLabel')} field={tiles} className="field--tiles" />
      {heeftVermogen && (
        <LabelWithField label={t('HeeftVermogenTitel')} field="" info={t('HeeftVermogenDetails')} />
      )}
      {showInkomen && (
        <div className="vox-caption profile-note">
          <p>
            {t('profile.descriptionPassendAanbodField')}{' '}
            <span className="profile-unbroken">
              '
              <VoxLink onVoxClick={() => historyRef.current.push('/offers/unsuitable-offers')}>
                {t('profile.descriptionPassendAanbodLinkText')}
              </VoxLink>
              '.
            </span>
          </p>
          <p>{t('profile.actionPassendAanbodField')}</p>
        </div>
      )}
    </>
  );
};
