import type { PushMessage } from '@/app/platform/push';
import { storedText } from '@/app/storage/storedText';

/** The ids of the last messages that were tapped. */
export const TappedMessages = storedText('tappedMessages');
const MANY = 20;

/** The ids of those that came in while the app ran: their banner can be tapped as well. */
const received = new Set<string>();

/**
 * A message counts once. Android hands the tap that opened the app over again whenever it starts it from the list of
 * recent apps: days later, and after other taps.
 */
export const isNewMessage = ({ id }: PushMessage, isTap: boolean) => {
  if (!id) return true;
  const tapped = TappedMessages.load()?.split('\n') ?? [];
  if (received.has(id) || tapped.includes(id)) return false;
  if (isTap) TappedMessages.save([...tapped, id].slice(-MANY).join('\n'));
  else received.add(id);
  return true;
};
