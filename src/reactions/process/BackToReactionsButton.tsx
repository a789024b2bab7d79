import { historyRef } from '@/app/navigation/historyRef';
import { GoBackButton } from '@/shell/ui/GoBackButton';

/** Leads to the list of reactions, wherever the user came from. */
export const BackToReactionsButton = () => (
  <GoBackButton onVoxClick={() => historyRef.current.replace('/track-reactions', { direction: 'back' })} />
);
