/*
 * Words a home seeker's block in two lengths: one line for an alert or badge, and an explanation
 * for a drawer or info icon. The line reads the block from the loaded home seeker, while the
 * explanation gets it as a prop, so a caller that shows both has to pass that same block.
 */
import { useTranslation } from 'react-i18next';
import { VoxBadge } from 'vox-design-system/react';
import { useZoekende } from '@/housing/hooks/useZoekende';
import type { Blokkade } from '@/housing/records/zoekende';
import { InfoIcon } from '@/shell/ui/InfoIcon';

/** The portal has a text for each combination. */
const toKeyParts = ({ reden, einddatum }: Blokkade) =>
  `${reden?.naam ? 'reason' : 'noReason'}-${einddatum ? 'endDate' : 'noEnddate'}`;

/** The home seeker's block in one line. */
export const useBlokkadeText = () => {
  const { t } = useTranslation();
  const blokkade = useZoekende().data?.blokkade;
  // Empty while the home seeker loads as well as without a block, so callers test the block itself
  // before they show the line.
  if (!blokkade) return '';
  const amount = blokkade.corporaties.length;
  if (amount === 1) return t('profile.registrationBlockedCorporation');
  if (amount > 1) return t('profile.registrationBlockedCorporations', { amount });
  // Only a block without corporations gets here. One with a reason but no end date takes
  // `blokkadeDescription-reason-noEnddate`.
  return t(`blokkadeDescription-${toKeyParts(blokkade)}`);
};

const BlokkadeBadge = () => (
  <VoxBadge color="danger" pill>
    {useBlokkadeText()}
  </VoxBadge>
);

/** "A, B en C" */
export const joinNames = (names: string[], and: string) =>
  names.length > 1 ? `${names.slice(0, -1).join(', ')} ${and} ${names.at(-1)}` : (names[0] ?? '');

export const BlokkadeInfo = ({ blokkade }: { blokkade: Blokkade }) => {
  const { t } = useTranslation();
  const names = blokkade.corporaties.map(({ naam }) => naam);
  return (
    <>
      <p>
        {t(`blokkadeExtendedDescription-${toKeyParts(blokkade)}`, {
          blockadeEndDate: blokkade.einddatum,
          blockedReason: { name: blokkade.reden?.naam },
        })}
      </p>
      {names.length > 0 && <p>{t('blokkadeCorporatie', { corporatienaam: joinNames(names, t('and')) })}</p>}
    </>
  );
};

export const BlokkadeField = ({ blokkade }: { blokkade: Blokkade }) => (
  <div className="vox-flex vox-items-center">
    <div className="vox-flex-grow-1">
      <BlokkadeBadge />
    </div>
    <InfoIcon>
      <BlokkadeInfo blokkade={blokkade} />
    </InfoIcon>
  </div>
);
