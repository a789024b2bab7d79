/*
 * Holds texts that replace the general two-factor wording for some customers, ordered by customer,
 * then language, then the nested text key. An entry lists just the keys it changes, so a customer
 * may have one message in two languages and nothing else.
 */
import type { TextTables } from '../../core/kitTexts';

/**
 * Serves as both the target of the link and its visible text.
 */
const lunderTenantsPage = 'https://www.lunder.example/huurders';
/**
 * Both language versions of the same message share this link. It's markup inside a text, so the
 * message has to be rendered as such. The templates below fill it in when the module loads, while
 * the phoneNumber placeholder, in double braces without a dollar sign, stays in the string for the
 * translation to fill.
 */
const lunderLink = `<vox-link inherit loud link="${lunderTenantsPage}" link-target="_blank">${lunderTenantsPage}</vox-link>`;

/** Customers' own wording, by customer and language. */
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
        sms: { 'TwoFactorTooManyAttempts-description': 'Hieronder kunt u een nieuwe sms-code aanvragen' },
      },
    },
  },
  lunder: {
    'nl-formal': {
      verify: {
        sms: {
          confirmMessageBody: `Wij hebben een sms met een controlecode verzonden naar <b>{{phoneNumber}}</b>. Vul de code hieronder in om verder te gaan. Lukt dit niet? Neem dan contact op met uw beheerder via ${lunderLink}.`,
        },
      },
    },
    en: {
      verify: {
        sms: {
          confirmMessageBody: `We sent a text message with a check code to <b>{{phoneNumber}}</b>. Enter the code below to continue. If this does not work, contact your property manager through ${lunderLink}.`,
        },
      },
    },
  },
  varndel: {
    nl: {
      configure: {
        secured: 'Beveiligd met tweestapsverificatie (2FA)',
        enabled: 'Je Mijn Varndel-account is beveiligd met tweestapsverificatie (2FA).',
        disabled: 'Klik op de knop hieronder om je tweestapsverificatie (2FA) aan te zetten.',
        enable: 'Zet tweestapsverificatie (2FA) aan.',
        disable: 'Zet tweestapsverificatie (2FA) uit.',
      },
    },
  },
};
