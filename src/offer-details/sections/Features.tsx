/*
 * Lists features of a dwelling, an icon and a name for each, in a collapsible section. The two
 * exported components differ in section name, title and the list they pass on; filtering and
 * drawing happen in FeatureSection. The section name also keys the open state, so the two open and
 * close apart from each other.
 */
import { useTranslation } from 'react-i18next';
import { HousingIcon } from '@/housing/icons/HousingIcon';
import type { DwellingTypeCategorie, Toegankelijkheid as Feature } from '@/housing/records/advertentie';
import { Section } from './Section';

interface FeatureSectionProps {
  sectionName: string;
  /**
   * A translation key, not the text itself.
   */
  title: string;
  features: Feature[];
  /**
   * When given, it narrows the list to features of its category.
   */
  dwellingType?: { categorie: DwellingTypeCategorie };
}

const FeatureSection = ({ sectionName, title, features, dwellingType }: FeatureSectionProps) => {
  const { t } = useTranslation();
  // Without a dwelling type the whole list stays. With one, a feature that has another category,
  // or none, drops out.
  const own = features.filter(
    ({ dwellingTypeCategory }) => !dwellingType || dwellingTypeCategory === dwellingType.categorie,
  );
  // Tested after filtering: a list with features for other categories alone gives no section
  // either.
  if (own.length === 0) return null;
  return (
    <Section sectionName={sectionName} header={t(title)}>
      {own.map(({ id, inCode, localizedName }) => (
        <div key={id} className="feature">
          <HousingIcon name={inCode} size={8} />
          {localizedName}
        </div>
      ))}
    </Section>
  );
};

type DwellingType = FeatureSectionProps['dwellingType'];

export const AdvertentieAccessibility = ({
  toegankelijkheid,
  dwellingType,
}: {
  toegankelijkheid: Feature[];
  dwellingType?: DwellingType;
}) => (
  <FeatureSection
    sectionName="accessibility"
    title="Toegankelijkheid"
    features={toegankelijkheid}
    dwellingType={dwellingType}
  />
);

export const AdvertentieSpecificServices = ({
  specifiekeVoorzieningen,
  dwellingType,
}: {
  specifiekeVoorzieningen: Feature[];
  dwellingType?: DwellingType;
}) => (
  <FeatureSection
    sectionName="specific-services"
    title="specifiekevoorzieningen"
    features={specifiekeVoorzieningen}
    dwellingType={dwellingType}
  />
);
