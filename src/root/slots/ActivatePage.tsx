/*
 * Activates the session first and then replaces the current history entry, so going back does not
 * return to the locked page. The goal is the first navigation item, or `/offers` without one; if
 * activating fails, the page stays.
 */
import { VoxButton } from 'vox-design-system/react';
import { historyRef } from '@/app/navigation/historyRef';
import { SessionService } from '@/app/session/sessionService';
import { useNavItems } from '@/housing/hooks/useNavItems';
import { Paper } from '@/shell/kit/Paper';
import { FocusPage } from '@/shell/pages/FocusPage';

/** One button that unlocks the app, until the access code is asked for. */
export const ActivatePage = () => {
  const [firstItem] = useNavItems();
  const unlock = async () => {
    await SessionService.activateSession();
    historyRef.current.replace(firstItem?.path ?? '/offers', { direction: 'forward' });
  };
  return (
    <FocusPage appbarProps={{ title: 'Ontgrendelen' }}>
      <Paper>
        <VoxButton onVoxClick={() => void unlock()}>Ontgrendelen</VoxButton>
      </Paper>
    </FocusPage>
  );
};
