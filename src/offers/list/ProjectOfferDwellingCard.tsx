/*
 * Draws the card of a building project, where one card stands for many dwellings: rent and area
 * appear as ranges, and dwelling types and bedrooms as lists. Places are put together from cities
 * and their quarters. Details that a project lacks are mostly left out instead of shown empty. The
 * badges form a component of their own, because they depend on the home seeker's registration as
 * well as on the project.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxBadge, VoxBadgeGroup, VoxDwellingCard } from 'vox-design-system/react';
import { useFormatDate } from '@/app/text/useFormatDate';
import { ActionLabelSlot } from '@/housing/dwelling-card/ActionLabelSlot';
import type { AdvertCardProps } from '@/housing/dwelling-card/advertCard';
import { BedroomsSlot } from '@/housing/dwelling-card/BedroomsSlot';
import { listedCardStyle } from '@/housing/dwelling-card/DwellingCard';
import { formatEuroRange, useFormatEuro } from '@/housing/dwelling-card/formatEuro';
import { MediaSlot } from '@/housing/dwelling-card/MediaSlot';
import { HousingIcon } from '@/housing/icons/HousingIcon';
import type { ProjectOffer } from '@/housing/records/advertentie';
import { useProjectOfferRegistration } from '../offerQueries';
import { AreaRange } from './AreaRange';

/** "Den Haag: Centrum, Scheveningen | Delft" */
export const getProjectPlaces = ({ cities, quarters }: Pick<ProjectOffer, 'cities' | 'quarters'>) =>
  cities
    .map(({ id, name }) => {
      // Quarters are tied to their city by plaatsId. A city without any gives just its name, and a
      // quarter whose city isn't in the list doesn't appear.
      const within = quarters.filter(({ plaatsId }) => plaatsId === id);
      return within.length ? `${name}: ${within.map((quarter) => quarter.name).join(', ')}` : name;
    })
    .join(' | ');

const Badges = ({ projectOffer }: { projectOffer: ProjectOffer }) => {
  const { t } = useTranslation();
  const formatDate = useFormatDate();
  // Any answer counts as a registration. As long as there is none the badge is absent, so it may
  // appear after the rest of the card. With the hook in here, that change redraws the badges and
  // not the whole card.
  const isRegistered = !!useProjectOfferRegistration(projectOffer.id).data;
  const { opleverdatum } = projectOffer;
  // Avoids an empty badge group in the footer.
  if (!opleverdatum && !isRegistered) return null;
  return (
    <VoxBadgeGroup slot="footer">
      {opleverdatum && (
        <VoxBadge color="highlight">
          {t('VerwachteOpleverdatum')}: {formatDate(opleverdatum)}
        </VoxBadge>
      )}
      {isRegistered && <VoxBadge color="success">{t('projectOffer.aangemeldBadge')}</VoxBadge>}
    </VoxBadgeGroup>
  );
};

interface ProjectOfferDwellingCardProps extends AdvertCardProps {
  projectOffer: ProjectOffer;
}

/** A building project in a list. */
export const ProjectOfferDwellingCard = memo(
  ({ projectOffer, disabled, horizontal, link, className }: ProjectOfferDwellingCardProps) => {
    const { t } = useTranslation();
    const euro = useFormatEuro();
    // The number of units is tested with !! further down, since React would print a bare 0. The
    // lists are tested by length, and bedrooms of 2 and 3 are joined into "2, 3".
    const { aantalEenheden, sleepingrooms, dwellingTypes, minimumArea, maximumArea } = projectOffer;
    return (
      <VoxDwellingCard
        street={projectOffer.naam}
        price={formatEuroRange(euro, projectOffer.minimumTotalRent, projectOffer.maximumTotalRent)}
        horizontal={horizontal}
        disabled={disabled}
        link={link}
        className={className}
        allowWrapping
        style={listedCardStyle}
      >
        <span slot="city">{getProjectPlaces(projectOffer)}</span>
        <MediaSlot pictures={projectOffer.pictures} horizontal={horizontal} />
        <ActionLabelSlot date={projectOffer.publicationDate} />
        {dwellingTypes.length > 0 && (
          <span slot="description">{dwellingTypes.map(({ localizedName }) => localizedName).join(', ')}</span>
        )}
        {!!aantalEenheden && (
          <span slot="property">
            <HousingIcon
              name="br_bestaande_bouw"
              label={t('AantalEenheden')}
              className="vox-margin-right-1"
            />
            {aantalEenheden}
          </span>
        )}
        {sleepingrooms.length > 0 && (
          <BedroomsSlot amount={sleepingrooms.map(({ amountOfRooms }) => amountOfRooms).join(', ')} />
        )}
        <AreaRange slot="property" from={minimumArea} to={maximumArea} />
        <Badges projectOffer={projectOffer} />
      </VoxDwellingCard>
    );
  },
);
