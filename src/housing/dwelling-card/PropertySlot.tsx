import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { capitalizer } from '@/app/text/capitalizer';
import { HousingIcon } from '../icons/HousingIcon';
import { DwellingTypeCategorie, type Offer } from '../records/advertentie';

/** The bedrooms, and how the dwelling is allocated. */
export const PropertySlot = memo(({ offer: { dwellingType, sleepingRoom, model } }: { offer: Offer }) => {
  const { t } = useTranslation();
  const category = model.modelCategorie;
  const hasBedrooms = dwellingType.categorie === DwellingTypeCategorie.WONING && sleepingRoom?.id;
  return (
    <>
      {hasBedrooms && (
        <span slot="property">
          <HousingIcon name="icon_aantal_slaapkamers" className="vox-margin-right-1" />
          {sleepingRoom.amountOfRooms}
        </span>
      )}
      {category?.toonOpWebsite && (
        <span slot="property">
          <HousingIcon name={category.icon ?? ''} className="vox-margin-right-1" />
          {t(`ModelCategorieTitle${capitalizer(category.code)}`)}
        </span>
      )}
    </>
  );
});
