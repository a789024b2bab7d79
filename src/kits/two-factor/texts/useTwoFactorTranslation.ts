/*
 * Combines the language tables into one resource and offers hooks that register and read them.
 */
import { type TextTables, useKitTranslation, useRegisterKitResources } from '../../core/kitTexts';
import { authResources } from './auth';
import { twoFactorCustomerOverrides } from './customerOverrides';
import { de } from './de';
import { en } from './en';
import { fi } from './fi';
import { fr } from './fr';
import { nl } from './nl';
import { nlFormal } from './nlFormal';
import { pl } from './pl';

export const twoFactorResources: TextTables = { de, en, fi, fr, nl, 'nl-formal': nlFormal, pl };

const TWO_FACTOR = 'common-two-factor';
const AUTH = 'auth';

export const useTwoFactorTranslation = () => {
  // Customer overrides go in along with the tables, before the lookup below.
  useRegisterKitResources(TWO_FACTOR, twoFactorResources, twoFactorCustomerOverrides);
  return useKitTranslation(TWO_FACTOR);
};

export const useRegisterAuthTexts = () => useRegisterKitResources(AUTH, authResources);
/**
 * Only reads: the texts must have been registered through useRegisterAuthTexts.
 */
export const useAuthTranslation = () => useKitTranslation(AUTH);
