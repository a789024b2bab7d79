import { useTranslation } from 'react-i18next';
import { VoxBadge } from 'vox-design-system/react';

/** How many dwellings of a collective advert can still be had. */
export const AvailableDwellingsBadge = ({ count }: { count: number }) => {
  const { t } = useTranslation();
  const keys = ['GeenWoningenBeschikbaarLabel', 'EenWoningBeschikbaarLabel'];
  return (
    <VoxBadge color="highlight" className="vox-body-sm vox-bold">
      {t(keys[count] ?? 'WoningenBeschikbaarLabel', { aantal: count })}
    </VoxBadge>
  );
};
