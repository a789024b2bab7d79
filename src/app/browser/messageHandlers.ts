import { useSyncExternalStore } from 'react';

/** Acts on a record that a portal page posted; ignores those it does not know. */
export type InAppBrowserMessageHandler = (data: unknown, hide: () => void, show: () => void) => unknown;

let handlers: readonly InAppBrowserMessageHandler[] = [];
const observers = new Set<() => void>();

const change = (next: readonly InAppBrowserMessageHandler[]) => {
  handlers = next;
  for (const notify of observers) notify();
};

export const getMessageHandlers = () => handlers;

export const registerMessageHandler = (handler: InAppBrowserMessageHandler) => {
  if (!handlers.includes(handler)) change([...handlers, handler]);
  return { remove: () => change(handlers.filter((other) => other !== handler)) };
};

const observe = (notify: () => void) => {
  observers.add(notify);
  return () => {
    observers.delete(notify);
  };
};

/** The handlers registered now, and the function that registers one. */
export const useInAppBrowserMessageEventHandlers = () =>
  [useSyncExternalStore(observe, getMessageHandlers), registerMessageHandler] as const;
