/*
 * Tells whether there is a connection, once or at each change, from the native plugin or from the
 * browser's own state and events. Both answer with `{ connected }`, which `network` unwraps to a
 * boolean.
 */
import type { NetworkPlugin } from '@capacitor/network';
import { nativePlugin } from './shell';

type Status = Pick<Awaited<ReturnType<NetworkPlugin['getStatus']>>, 'connected'>;

const browserNetwork = {
  getStatus: async () => ({ connected: navigator.onLine }),
  addListener: async (_event: 'networkStatusChange', listener: (status: Status) => void) => {
    // Serves both events and reads the state afresh. `remove` needs this same reference, or the
    // listeners would stay on the window.
    const report = () => listener({ connected: navigator.onLine });
    window.addEventListener('online', report);
    window.addEventListener('offline', report);
    return {
      remove: async () => {
        window.removeEventListener('online', report);
        window.removeEventListener('offline', report);
      },
    };
  },
};

const plugin = nativePlugin<{ getStatus(): Promise<Status> }>('Network', () => ({ plugin: browserNetwork }));

export const network = {
  isConnected: async () => (await plugin.call((phone) => phone.getStatus())).connected,
  onChange: (listener: (connected: boolean) => void) =>
    plugin.listen<Status>('networkStatusChange', ({ connected }) => listener(connected)),
};
