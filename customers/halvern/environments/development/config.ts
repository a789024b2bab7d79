import type { CustomerEnvironment } from '@/app/config/config';
import { languageSettings, standIns } from '../../../standIns';
import { baseConfig } from '../../baseConfig';

export const config: CustomerEnvironment = {
  ...baseConfig,
  ...languageSettings(baseConfig),
  ...standIns,
  apiKey: '00000000-0000-4000-8000-000000000001',
};
