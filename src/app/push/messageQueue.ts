import type { PushMessage, PushTap } from '@/app/platform/push';

export interface Delivery {
  message: PushMessage;
  /** What else is known of the tap that opened the app. */
  tap?: Omit<PushTap, 'notification'>;
  /** The user that the phone was registered for when the message came. */
  recipient?: string;
}

/** Messages that wait until their user has unlocked the app. */
export const createMessageQueue = () => {
  let waiting: Delivery[] = [];
  return {
    isEmpty: () => waiting.length === 0,
    hold(delivery: Delivery) {
      waiting.push(delivery);
    },
    /** What the user may see now. Another user's messages are dropped; without a user all wait on. */
    release(user: string | undefined) {
      const mayShow = ({ recipient }: Delivery) => !recipient || recipient === user;
      const released = waiting.filter(mayShow);
      waiting = user ? [] : waiting.filter((delivery) => !mayShow(delivery));
      return released;
    },
  };
};
