import type { TextTables } from '../../core/kitTexts';

/** The texts of the password check. */
export const authResources: TextTables = {
  nl: {
    cancel: 'Annuleren',
    login: {
      confirmMessageTitle: 'Bevestig toegang',
      confirmMessageBody: 'Ingelogd als <strong>{{username}}</strong>.',
      password: 'Wachtwoord',
      showPassword: 'Wachtwoord tonen',
      confirm: 'Bevestigen',
    },
  },
  en: {
    cancel: 'Cancel',
    login: {
      confirmMessageTitle: 'Confirm access',
      confirmMessageBody: 'Logged in as <strong>{{username}}</strong>.',
      password: 'Password',
      showPassword: 'Show password',
      confirm: 'Confirm',
    },
  },
  de: {
    cancel: 'Abbrechen',
    login: {
      confirmMessageTitle: 'Zugang bestätigen',
      confirmMessageBody: 'Angemeldet als <strong>{{username}}</strong>.',
      password: 'Passwort',
      showPassword: 'Passwort anzeigen',
      confirm: 'Bestätigen',
    },
  },
  fi: {
    cancel: 'Peruuta',
    login: {
      confirmMessageTitle: 'Vahvista pääsy',
      confirmMessageBody: 'Kirjautunut käyttäjänä <strong>{{username}}</strong>.',
      password: 'Salasana',
      showPassword: 'Näytä salasana',
      confirm: 'Vahvista',
    },
  },
  fr: {
    cancel: 'Annuler',
    login: {
      confirmMessageTitle: "Confirmer l'accès",
      confirmMessageBody: 'Connecté en tant que <strong>{{username}}</strong>.',
      password: 'Mot de passe',
      showPassword: 'Afficher le mot de passe',
      confirm: 'Confirmer',
    },
  },
  pl: {
    cancel: 'Anuluj',
    login: {
      confirmMessageTitle: 'Potwierdź dostęp',
      confirmMessageBody: 'Zalogowano jako <strong>{{username}}</strong>.',
      password: 'Hasło',
      showPassword: 'Pokaż hasło',
      confirm: 'Potwierdź',
    },
  },
};
