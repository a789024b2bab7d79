/*
 * Draws the heading above a list of offers: an icon, a title with the number of offers and a
 * subtitle. The type picks the icon, its colour and the translations from one table. For
 * unsuitable offers a button is added that opens a drawer with the reasons, which keeps its own
 * open state.
 */
import { memo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton } from 'vox-design-system/react';
import { Drawer } from '@/shell/ui/Drawer';
import { Icon } from '@/shell/ui/Icon';
import { useWordFor } from '@/translations/useWordFor';
import './offerList.css';

/**
 * Each key is a prefix: both a .title and a .subtitle have to exist under it in the translations.
 * The colour is the name of a CSS variable, wrapped in var() where it is used. OfferListType
 * follows from the keys here, so a new entry is accepted as a type at once.
 */
const offerListTitleTypeOptions = {
  'my-offers': { sprite: 'my-offers', key: 'offerList.title.myOffers', color: '--vox-color-success' },
  'filtered-out-offers': {
    sprite: 'filtered-out-offers',
    key: 'offerList.title.filteredOutOffers',
    color: '--vox-color-warning',
  },
  'unsuitable-offers': {
    sprite: 'unsuitable-offers',
    key: 'offerList.title.unsuitableOffers',
    color: '--vox-color-danger',
  },
  'tipbericht-offers': {
    sprite: 'my-offers',
    key: 'offerList.title.tipberichtOffers',
    color: '--vox-color-success',
  },
  'home-exchange': { sprite: 'my-offers', key: 'offerList.title.homeExchange', color: '--vox-color-success' },
  'project-offers': {
    sprite: 'my-offers',
    key: 'offerList.title.projectOffers',
    color: '--vox-color-success',
  },
};

const UnsuitableReasons = () => {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <VoxButton variant="text" className="vox-caption" onVoxClick={() => setOpen(!isOpen)}>
        {t('unsuitableOfferPage.showModal')}
      </VoxButton>
      <Drawer open={isOpen} onClose={() => setOpen(false)} aria-label={t('unsuitableOfferPage.showModal')}>
        <p>{t('unsuitableOfferPage.modalText')}</p>
        <ul>
          <li>{t('unsuitableOfferPage.reason1')}</li>
          <li>{t('unsuitableOfferPage.reason2')}</li>
        </ul>
      </Drawer>
    </>
  );
};

export type OfferListType = keyof typeof offerListTitleTypeOptions;

interface OfferListTitleProps {
  amount?: number;
  type: OfferListType;
}

/** How many offers there are in a list, and which. */
export const OfferListTitle = memo(({ amount = 0, type }: OfferListTitleProps) => {
  const { t } = useTranslation();
  const { sprite, key, color } = offerListTitleTypeOptions[type];
  // Picks the word for one offer or for several by the amount, to be filled into the title. The
  // subtitle gets the amount as count instead, by which i18next chooses the plural form. A missing
  // amount is taken as 0 in both.
  const offer = useWordFor()(amount, 'offerList.offer', 'offerList.offers');
  return (
    <div className="offer-list-title">
      <h2 className="offer-list-title__row vox-headline-sm">
        <Icon name={sprite} color={`var(${color})`} />
        {t(`${key}.title`, { amount, offer })}
      </h2>
      <div>{t(`${key}.subtitle`, { count: amount })}</div>
      {type === 'unsuitable-offers' && <UnsuitableReasons />}
    </div>
  );
});
