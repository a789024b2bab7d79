import { historyRef } from '@/app/navigation/historyRef';
import { GoBackButton } from '@/shell/kit/GoBackButton';

/** Leads to the list of reactions, wherever the user came from. */
export const BackToReactionsButton = () => (
  <GoBackButton onVoxClick={() => historyRef.current.replace('/track-reactions', { direction: 'back' })} />
);
