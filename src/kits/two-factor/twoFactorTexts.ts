/*
 * Supplies the wording for the two-factor screens and for a login prompt, with hooks through which
 * components register and read it. The two-factor texts come from one JSON table per language,
 * plus customer tables that hold just the keys with different wording. useTwoFactorTranslation
 * registers and reads in a single call. The login texts are built here in code and keep those
 * steps apart: useAuthTranslation only reads, so useRegisterAuthTexts has to be called as well.
 */
import { type TextTables, useKitTranslation, useRegisterKitResources } from '../core/kitTexts';
import de from './texts/de.json';
import en from './texts/en.json';
import fi from './texts/fi.json';
import fr from './texts/fr.json';
import nl from './texts/nl.json';
import formal from './texts/nl-formal.json';
import pl from './texts/pl.json';

/**
 * Registration and lookup both go through this constant, because texts registered under one name
 * are not looked up under another.
 */
const NAMESPACE = 'common-two-factor';

export const twoFactorResources: TextTables = { de, en, fi, fr, nl, 'nl-formal': formal, pl };

/**
 * An empty setting falls back too, since || is used and not ??.
 */
const tenantsPage = import.meta.env.VITE_LUNDER_TENANTS_PAGE || 'https://lunder.example.org/huurders';
/**
 * Put together once, when the module loads. The address is filled in here, whereas {{phoneNumber}}
 * in the texts around it stays a placeholder until the text is translated. The result is markup,
 * so a text that holds it has to be rendered as HTML.
 */
const tenantsLink = `<vox-link inherit loud link="${tenantsPage}" link-target="_blank">${tenantsPage}</vox-link>`;

/** A customer's own wording, laid over the texts key by key. */
export const twoFactorCustomerOverrides: Record<string, TextTables> = {
  brimsel: {
    'nl-formal': {
      configure: {
        failedToFetch: 'Het is niet gelukt om uw sms-beveiliging aan te zetten.',
        secured: 'Beveiligd',
        enabled: { sms: 'Uw account is nu beveiligd met een sms-controle.' },
        disabled: 'Uw account is nog niet beveiligd met een sms-controle',
        enable: 'Stel sms-controle in',
        disable: 'Zet sms-controle uit',
      },
      verify: {
        confirmMessageTitle: 'Sms-controle',
        sms: {
          confirmMessageBody:
            'Wij hebben een sms met controlecode verzonden naar <b>{{phoneNumber}}</b>. Vul de code hieronder in om verder te gaan.',
        },
      },
      errors: {
        TwoFactorIncorrectCode:
          'De ingevoerde code is onjuist. U kunt het nog {{allowedFails}} keer proberen.',
        sms: {
          'TwoFactorTooManyAttempts-description': 'Hieronder kunt u een nieuwe sms-code aanvragen',
        },
      },
    },
  },
  lunder: {
    'nl-formal': {
      verify: {
        sms: {
          confirmMessageBody: `Wij hebben een sms met een controlecode verzonden naar <b>{{phoneNumber}}</b>. Vul de code hieronder in om verder te gaan. Lukt dit niet? Neem dan contact op met uw verhuurder via ${tenantsLink}.`,
        },
      },
    },
    en: {
      verify: {
        sms: {
          confirmMessageBody: `We have sent a text message with a check code to <b>{{phoneNumber}}</b>. Enter the code below to continue. Does this not work? Then contact your property manager through ${tenantsLink}.`,
        },
      },
    },
  },
  varndel: {
    nl: {
      configure: {
        secured: 'Beveiligd met tweestapsverificatie (2FA)',
        disabled: 'Klik op de knop hieronder om je tweestapsverificatie (2FA) aan te zetten.',
        enable: 'Zet tweestapsverificatie (2FA) aan.',
        disable: 'Zet tweestapsverificatie (2FA) uit.',
        // One text for all methods.
        enabled: 'Je Mijn Varndel-account is beveiligd met tweestapsverificatie (2FA).',
      },
    },
  },
};

export const useTwoFactorTranslation = () => {
  useRegisterKitResources(NAMESPACE, twoFactorResources, twoFactorCustomerOverrides);
  return useKitTranslation(NAMESPACE);
};

/**
 * All five parameters are strings, so the compiler won't notice two that are swapped. In the
 * result, cancel sits beside login and not inside it.
 */
const auth = (
  confirmMessageTitle: string,
  confirmMessageBody: string,
  password: string,
  confirm: string,
  cancel: string,
) => ({ login: { confirmMessageTitle, confirmMessageBody, password, confirm }, cancel });

/**
 * Covers four languages, fewer than the two-factor texts: there is no fi, fr or nl-formal here.
 */
export const authResources: TextTables = {
  de: auth(
    'Zugang bestätigen',
    'Angemeldet als <strong>{{username}}</strong>.',
    'Passwort',
    'Bestätigen',
    'Abbrechen',
  ),
  en: auth('Confirm access', 'Logged in as <strong>{{username}}</strong>.', 'Password', 'Confirm', 'Cancel'),
  nl: auth(
    'Bevestig toegang',
    'Ingelogd als <strong>{{username}}</strong>.',
    'Wachtwoord',
    'Bevestigen',
    'Annuleren',
  ),
  pl: auth(
    'Potwierdź dostęp',
    'Zalogowano jako <strong>{{username}}</strong>.',
    'Hasło',
    'Potwierdź',
    'Anuluj',
  ),
};

/**
 * Passes no customer overrides, so these texts are the same for each customer.
 */
export const useRegisterAuthTexts = () => useRegisterKitResources('auth', authResources);
export const useAuthTranslation = () => useKitTranslation('auth');
