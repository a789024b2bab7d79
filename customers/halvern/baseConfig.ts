import type { BaseConfig } from '@/app/config/config';

export const baseConfig: BaseConfig = {
  customerName: 'Halvern',
  activeLanguages: [{ key: 'nl' }],
  statusbar: { style: 'DARK', backgroundColor: '#5CB2D2' },
  ios: { UIStatusBarStyle: 'UIStatusBarStyleLightContent' },
  useFormalLanguage: true,
  appStoreId: '0000000000',
};
