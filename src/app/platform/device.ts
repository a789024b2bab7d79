import type { DevicePlugin } from '@capacitor/device';
import { untilLoaded } from 'vox-design-system';
import { nativePlugin } from './shell';

const plugin = nativePlugin<DevicePlugin>('Device', async () => {
  const { Device } = await untilLoaded(() => import('@capacitor/device'));
  return { plugin: Device };
});

export const device = {
  /** Model, platform, operating system with its version, and manufacturer. */
  getInfo: () => plugin.call((phone) => phone.getInfo()),
  /** An identifier of this installation. */
  getId: () => plugin.call((phone) => phone.getId()),
};
