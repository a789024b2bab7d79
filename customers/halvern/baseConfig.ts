import type { BaseConfig } from '@/app/config/config';

/** What sets this customer's app apart from the default settings. */
export const baseConfig: Partial<BaseConfig> = {
  statusbar: { style: 'DARK', backgroundColor: '#5CB2D2' },
  ios: { UIStatusBarStyle: 'UIStatusBarStyleLightContent' },
  appStoreId: '0000000000',
};
