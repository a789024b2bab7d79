import type { PushMessage, PushTap } from '@/app/platform/push';

export interface Delivery {
  message: PushMessage;
  /** What else is known of the tap that opened the app. */
  tap?: Omit<PushTap, 'notification'>;
}

/** Messages that wait until their user has unlocked the app. */
export const createMessageQueue = () => {
  let waiting: (Delivery & { recipient?: string })[] = [];
  let recipient: string | undefined;
  return {
    isEmpty: () => waiting.length === 0,
    /** Whom the phone is registered for: what comes in is theirs, also after they have logged out. */
    setRecipient(user: string) {
      recipient = user;
    },
    hold(delivery: Delivery) {
      // Who taps a message has it come a second time, and wants its page.
      const { id } = delivery.message;
      if (id) waiting = waiting.filter(({ message }) => message.id !== id);
      waiting.push({ ...delivery, recipient });
    },
    /** What the user may see now. Another user's messages are dropped; without a user all wait on. */
    release(user: string | undefined): Delivery[] {
      const mayShow = (delivery: (typeof waiting)[number]) =>
        !delivery.recipient || delivery.recipient === user;
      const released = waiting.filter(mayShow);
      waiting = user ? [] : waiting.filter((delivery) => !mayShow(delivery));
      return released;
    },
  };
};
