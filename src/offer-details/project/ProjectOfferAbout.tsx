/*
 * Describes a project as pairs of a translation key and a value, which FieldSection renders.
 * Values that are absent are passed as false. The area and the bedrooms are given just for
 * projects that include a dwelling.
 */
import { useTranslation } from 'react-i18next';
import { SquareMetersLabel } from '@/housing/advert/SquareMetersLabel';
import { EnergyLabelIcon } from '@/housing/icons/EnergyLabelIcon';
import { HousingIcon } from '@/housing/icons/HousingIcon';
import { DwellingTypeCategorie, type ProjectOffer, type Woningsoort } from '@/housing/records/advertentie';
import '../offer/offer.css';
import { FieldSection } from '../sections/FieldSection';

/**
 * An icon of its own goes first; without one, isZelfstandig chooses between the two general icons.
 */
const Kind = ({ icon, isZelfstandig, localizedNaam }: Woningsoort) => (
  <div className="concern">
    <HousingIcon
      name={icon || (isZelfstandig ? 'woningsoort_zelfstandig' : 'woningsoort_aantal_bewoners')}
      size={6}
    />
    {localizedNaam}
  </div>
);

/** What is built, and how much of it. */
export const ProjectOfferAbout = ({ projectOffer }: { projectOffer: ProjectOffer }) => {
  const { t } = useTranslation();
  const { woningsoort, energyLabels, dwellingTypes, minimumArea, maximumArea, sleepingrooms } = projectOffer;
  // One type in the category WONING is enough, so a project that mixes it with other types still
  // shows area and bedrooms.
  const hasDwellings = dwellingTypes.some(({ categorie }) => categorie === DwellingTypeCategorie.WONING);
  // The length checks turn an empty list into false, since an empty array would itself count as a
  // value. The area needs both bounds, and a 0 counts as missing: 60 and 85 become "60 - 85", but
  // 0 and 85 drop the whole pair. Bedrooms of 2 and 3 become "2, 3".
  return (
    <FieldSection
      sectionName="about-dwelling"
      title="ProjectDescription"
      fields={[
        ['AantalEenheden', projectOffer.aantalEenheden],
        [
          'Woningsoort',
          woningsoort.length > 0 && woningsoort.map((kind) => <Kind key={kind.localizedNaam} {...kind} />),
        ],
        ['NewlyBuild', projectOffer.newlyBuild && t('yes')],
        [
          'EnergyLabel',
          energyLabels.length > 0 &&
            energyLabels.map((label) => <EnergyLabelIcon key={label.localizedNaam} label={label} />),
        ],
        hasDwellings &&
          !!minimumArea &&
          !!maximumArea && [
            'AreaDwelling',
            <SquareMetersLabel key="" area={`${minimumArea} - ${maximumArea}`} />,
          ],
        hasDwellings && ['SleepingRoom', sleepingrooms.map(({ amountOfRooms }) => amountOfRooms).join(', ')],
      ]}
    />
  );
};
