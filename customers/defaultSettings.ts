import type { BaseConfig } from '@/app/config/config';
import { contrast } from '../src/themes/base/colours';
import { baseOf, type Look } from '../src/themes/base/lookForm';

/** The settings of a customer's app; a `baseConfig` in the customer's folder holds what differs. */
export const defaultSettings = (customer: string, look: Look): BaseConfig => {
  const customerName = customer.charAt(0).toUpperCase() + customer.slice(1);
  const backgroundColor = baseOf(look.colours.primary);
  const hasLightText = contrast('#ffffff', backgroundColor) >= 4.5;
  return {
    customerName,
    appId: `org.example.woningaanbod.${customer}`,
    appName: `Woningaanbod ${customerName}`,
    activeLanguages: [{ key: 'nl' }],
    // The phone names the style after the ground: light text is for a dark one.
    statusbar: { style: hasLightText ? 'DARK' : 'LIGHT', backgroundColor },
    ios: { UIStatusBarStyle: `UIStatusBarStyle${hasLightText ? 'Light' : 'Dark'}Content` },
    useFormalLanguage: true,
  };
};
