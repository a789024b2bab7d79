/*
 * Builds the descriptive sections of an offer: the making and energy of the building, its spaces,
 * and the free text. The first two hand FieldSection a list of entries, each a name with a value
 * and sometimes the name of an explanation; false may stand in for an entry or a value. Which
 * entries are offered depends on the category of the dwelling type, and for the building also on
 * whether the advert is an ordinary one. The free text does without such a list.
 */
import { useTranslation } from 'react-i18next';
import { VoxButton } from 'vox-design-system/react';
import { LinkService } from '@/app/browser/linkService';
import { useAppSelector } from '@/app/store/hooks';
import { lowerCase } from '@/app/text/lowerCase';
import { SquareMetersLabel } from '@/housing/advert/SquareMetersLabel';
import { EnergyLabelIcon } from '@/housing/icons/EnergyLabelIcon';
import { DwellingTypeCategorie, isGewoneAdvertentie, type Offer } from '@/housing/records/advertentie';
import { Icon } from '@/shell/ui/Icon';
import { SafeHtml } from '@/shell/ui/SafeHtml';
import { DescriptionSection } from '../sections/DescriptionSection';
import { FieldSection } from '../sections/FieldSection';
import { CubicMetersLabel, MetersLabel } from '../sections/fields';

interface OfferProps {
  offer: Offer;
}

/** How a building was made, and what its energy costs. */
export const OfferAbout = ({ offer }: OfferProps) => {
  const { t } = useTranslation();
  // The energy index is written in the manner of this language: 1.25 reads as 1,25 in Dutch. Intl
  // rounds to three decimals unless told otherwise.
  const language = useAppSelector((state) => state.language.language);
  const { energyLabel, energyIndex, dwellingType } = offer;
  // Each category other than WONING gets the title for premises, and lacks the entries on solar
  // panels, gas and zero on the meter.
  const isDwelling = dwellingType.categorie === DwellingTypeCategorie.WONING;
  const isOrdinary = isGewoneAdvertentie(offer);
  const isOrdinaryDwelling = isOrdinary && isDwelling;
  // Gives the translated yes, or a falsy value when the feature is absent or unknown; it has no
  // text for no. The default turns undefined into false.
  const yes = (value = false) => value && t('yes');
  return (
    <FieldSection
      sectionName="about-dwelling"
      title={isDwelling ? 'DwellingDescription' : 'PremisesDescription'}
      fields={[
        isOrdinary && ['ConstructionYear', offer.constructionYear],
        ['NewlyBuild', yes(offer.newlyBuild)],
        isOrdinary && ['EnergyLabel', !!energyLabel?.id && <EnergyLabelIcon label={energyLabel} />],
        isOrdinary && ['EnergyIndex', !!energyIndex && new Intl.NumberFormat(language).format(energyIndex)],
        isOrdinary && ['Heating', offer.heating?.localizedName],
        isOrdinaryDwelling && ['Zonnepanelen', yes(offer.zonnepanelen)],
        isOrdinaryDwelling && [
          'GaslozeWoningUitlegHeader',
          yes(offer.gaslozeWoning),
          'GaslozeWoningUitlegText',
        ],
        isOrdinaryDwelling && [
          'NulOpDeMeterWoningUitlegHeader',
          yes(offer.nulOpDeMeterWoning),
          'NulOpDeMeterWoningUitlegText',
        ],
      ]}
    />
  );
};

/**
 * Missing, zero and negative sizes give false instead of an element. The double negation matters
 * for 0, which React would otherwise print as a digit. The two helpers below work alike.
 */
const squareMeters = (area?: number | null) => !!area && area > 0 && <SquareMetersLabel area={area} />;
const meters = (length?: number | null) => !!length && length > 0 && <MetersLabel meters={length} />;
const cubicMeters = (volume?: number | null) =>
  !!volume && volume > 0 && <CubicMetersLabel volume={volume} />;

/**
 * Shared by the three sections on spaces, which can't clash because OfferSpaces renders one of
 * them at most.
 */
const OVER_DE_RUIMTE_SECTION = 'over-de-ruimte';

const AboutWoonruimte = ({ offer }: OfferProps) => {
  const { t } = useTranslation();
  const { sleepingRoom, areaSleepingRoom, tuin, gardenSite, balcony, balconySite } = offer;
  // Unlike the helper for yes in OfferAbout, this also says no. With a site it gives something
  // like "yes, south", without one a bare "yes", as the filter drops the empty part. A site is
  // ignored when the garden or balcony itself isn't there.
  const withSite = (isThere: boolean, site: typeof gardenSite) =>
    isThere ? [t('yes'), site && lowerCase(site.localizedNaam)].filter(Boolean).join(', ') : t('no');
  return (
    <FieldSection
      sectionName={OVER_DE_RUIMTE_SECTION}
      title="LivingSpaces"
      fields={[
        ['AreaDwelling', squareMeters(offer.areaDwelling)],
        ['AreaLivingRoom', squareMeters(offer.areaLivingRoom)],
        [
          'SleepingRoom',
          sleepingRoom?.localizedName && (
            <>
              {sleepingRoom.localizedName}
              {!!areaSleepingRoom && (
                <>
                  : <SquareMetersLabel area={areaSleepingRoom} />
                </>
              )}
            </>
          ),
        ],
        ['Kitchen', offer.kitchen?.localizedName],
        ['Attic', offer.attic?.localizedName],
        ['Garden', withSite(tuin, gardenSite)],
        ['OppervlakteTuin', offer.oppervlakteTuin?.localizedName],
        ['Balcony', withSite(balcony, balconySite)],
        ['StorageRoom', offer.storageRoom && t('yes')],
      ]}
    />
  );
};

/**
 * The area and volume come from the same fields that a dwelling or business space uses; only the
 * labels differ.
 */
const AboutParkeerruimte = ({ offer }: OfferProps) => (
  <FieldSection
    sectionName={OVER_DE_RUIMTE_SECTION}
    title="ParkingSpaces"
    fields={[
      ['Lengte', meters(offer.lengte)],
      ['Breedte', meters(offer.breedte)],
      ['Hoogte', meters(offer.hoogte)],
      ['AreaParking', squareMeters(offer.areaDwelling)],
      ['VolumeParking', cubicMeters(offer.volumeDwelling)],
    ]}
  />
);

/**
 * Reads the height, area and volume from the same fields as a parking space, but under names of
 * its own, and adds the plot and the bestemming.
 */
const AboutBedrijfsruimte = ({ offer }: OfferProps) => (
  <FieldSection
    sectionName={OVER_DE_RUIMTE_SECTION}
    title="CompanySpaces"
    fields={[
      ['HoogtePremises', meters(offer.hoogte)],
      ['AreaPremises', squareMeters(offer.areaDwelling)],
      ['VolumePremises', cubicMeters(offer.volumeDwelling)],
      ['AreaPerceel', squareMeters(offer.areaPerceel)],
      ['Bestemming', offer.bestemming?.localizedNaam],
    ]}
  />
);

/** The rooms of a dwelling, or the size of what is no dwelling. */
export const OfferSpaces = ({ offer }: OfferProps) => {
  switch (offer.dwellingType.categorie) {
    case DwellingTypeCategorie.WONING:
      return <AboutWoonruimte offer={offer} />;
    case DwellingTypeCategorie.VOOR_VOERTUIG:
      return <AboutParkeerruimte offer={offer} />;
    case DwellingTypeCategorie.BEDRIJFSRUIMTE:
      return <AboutBedrijfsruimte offer={offer} />;
    // A category outside these three gets no section on spaces.
    default:
      return null;
  }
};

/**
 * Each of the three parts can be there without the others. The short text is rendered as plain
 * text, so markup in it would show literally, whereas infoveld is HTML and goes through SafeHtml.
 */
export const OfferDescription = ({ offer: { infoveldKort, infoveld, extraInformatieUrl } }: OfferProps) => {
  const { t } = useTranslation();
  // Decided before DescriptionSection is rendered, so that it doesn't wrap nothing.
  if (!infoveldKort && !infoveld && !extraInformatieUrl) return null;
  return (
    <DescriptionSection>
      {infoveldKort && (
        <p>
          <em>{infoveldKort}</em>
        </p>
      )}
      {infoveld && <SafeHtml html={infoveld} />}
      {extraInformatieUrl && (
        <VoxButton
          variant="outlined"
          link={LinkService.forceExternal(extraInformatieUrl)}
          linkTarget="_blank"
        >
          {t('moreInfo')} <Icon name="externalLink" className="vox-margin-left-2" />
        </VoxButton>
      )}
    </DescriptionSection>
  );
};
