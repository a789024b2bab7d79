/*
 * Turns the target groups and the kind of dwelling of an offer into lines with an icon, shown
 * above the availability that the caller passes as children. The hook collects the lines, groups
 * first and the kind last. Without lines the whole upper block goes, its divider included.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxDivider } from 'vox-design-system/react';
import { HousingIcon } from '@/housing/icons/HousingIcon';
import type { Offer } from '@/housing/records/advertentie';
import { LabelWithField } from '../sections/fields';

const REGULAR = 'regulier';

interface Concern {
  icon: string;
  text: string;
}

/** For whom a dwelling is, and of what kind; that it is for everyone goes without saying. */
const useConcerns = ({ doelgroepen, woningsoort, aantalMedebewoners }: Offer): Concern[] => {
  const { t } = useTranslation();
  // Only a sole regular group is dropped; next to a second group it is listed like any other. An
  // empty list isn't regular, but maps to no lines all the same.
  const isRegular = doelgroepen.length === 1 && doelgroepen[0]?.code === REGULAR;
  const concerns = isRegular
    ? []
    : doelgroepen.map(({ icon, localizedNaam }) => ({ icon: icon ?? '', text: localizedNaam }));
  // A kind without a name gets no line, so the groups stand alone.
  if (!woningsoort?.localizedNaam) return concerns;
  const { icon, isZelfstandig, localizedNaam } = woningsoort;
  // Added only when isZelfstandig is not set and the count is above zero: a count of 0 or none
  // leaves the name bare.
  const housemates =
    !isZelfstandig && aantalMedebewoners ? ` (${t('aantalMedebewonersLabel', { aantalMedebewoners })})` : '';
  return [
    ...concerns,
    {
      icon: icon || (isZelfstandig ? 'woningsoort_zelfstandig' : 'woningsoort_aantal_bewoners'),
      text: `${localizedNaam}${housemates}`,
    },
  ];
};

/** What an offer concerns, and from when it can be had. */
export const ConcernsField = ({ offer, children }: { offer: Offer; children: ReactNode }) => {
  const { t } = useTranslation();
  const concerns = useConcerns(offer);
  return (
    <>
      {concerns.length > 0 && (
        <>
          <LabelWithField
            label={t('betreft')}
            field={concerns.map(({ icon, text }) => (
              <div key={text} className="concern">
                <HousingIcon name={icon} size={8} />
                {text}
              </div>
            ))}
          />
          <VoxDivider className="vox-margin-0" />
        </>
      )}
      <LabelWithField label={t('availablefrom')} field={children} />
    </>
  );
};
