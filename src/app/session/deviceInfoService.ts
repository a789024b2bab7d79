/*
 * Asks the device for its model and tells from a blacklist whether a feature may be used on it.
 */
import { device } from '@/app/platform/device';

export enum deviceBlacklistFeature {
  APP = 'app',
  BIO = 'bio',
}

/** Features that are switched off on the phones whose model contains the key. */
export const deviceBlacklist: Record<string, deviceBlacklistFeature[]> = {
  'SM-A105': [deviceBlacklistFeature.BIO],
};

export const DeviceInfoService = {
  getInfo: () => device.getInfo(),

  getModel: async () => (await DeviceInfoService.getInfo()).model,

  async isSupportedDevice(feature: `${deviceBlacklistFeature}`) {
    const model = await DeviceInfoService.getModel();
    // Part of the model is enough: `SM-A105FN` contains `SM-A105`, so `bio` is refused while `app`
    // stays supported.
    return !Object.entries(deviceBlacklist).some(
      ([key, features]) => model.includes(key) && features.some((excluded) => excluded === feature),
    );
  },
};
