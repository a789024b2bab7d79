import { useClock } from '@/app/hooks/useClock';
import { isNative } from '@/app/platform/shell';
import { SunshineConversationsService } from './sunshineConversationsService';

/** Whether the phone's chat has started: a slow network brings it after the first page. */
export const useIsChatReady = () => useClock(() => isNative() && SunshineConversationsService.isInitialized);
