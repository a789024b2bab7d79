/*
 * Draws a menu button that pushes the page of an advert onto the history. The dwelling goes into
 * the path; the reaction, the way to animate and the place to go after a deletion go into the
 * location state.
 */
import { useTranslation } from 'react-i18next';
import { historyRef } from '@/app/navigation/historyRef';
import { ListButton } from '@/shell/content/menus/ListButton';

interface AdvertentieBekijkenListItemProps {
  woningId: number;
  /**
   * May be missing; the advert then opens without a reaction in its state.
   */
  reactieId?: number;
}

/** From a reaction to its advert; withdrawing it there leads back to the reactions. */
export const AdvertentieBekijkenListItem = ({ woningId, reactieId }: AdvertentieBekijkenListItemProps) => {
  const { t } = useTranslation();
  return (
    <ListButton
      title={t('BekijkAdvertentie')}
      leftIcon={{ type: 'vox', name: 'clipboard-list', library: 'fa-light' }}
      rightIconName="arrowToRight"
      onClick={() =>
        historyRef.current.push(`/offers/${woningId}`, {
          reactieId,
          goBackAfterDeletion: {
            action: 'replace',
            path: '/track-reactions',
            params: { direction: 'back' },
          },
          direction: 'forward',
        })
      }
    />
  );
};
