/*
 * Gives the Polish wording for the two-factor screens: the state of the account, the check by
 * code, the errors and the choice between methods. twoFactorResources makes it available as pl,
 * and from there it follows the same path as the other languages, being registered once for the
 * kit and then read by dotted key. The tree has no logic and knows nothing of the customer;
 * wording for a single customer comes from the overrides that are registered together with the
 * tables.
 */
import type { TextTree } from '../../core/kitTexts';

/**
 * Polish nouns change form with the number before them (1 próba, 2 próby, 5 prób), so the tries
 * are given as a label and a count: "Pozostałe próby: 2." A sentence with the number inside would
 * need plural rules. The message about too many wrong codes uses the impersonal "wpisano", since a
 * past tense that addresses the reader would show the reader's gender. "Numer" and "adres" stand
 * before the inserted phone number and e-mail address and carry the grammar, so the values need no
 * ending. Keep the keys and placeholders the same as in Dutch.
 */
export const pl: TextTree = {
  cancel: 'Anuluj',
  configure: {
    unsecured: 'Bez zabezpieczenia 2FA',
    secured: 'Zabezpieczone 2FA',
    enabled: {
      sms: 'Twoje konto jest teraz zabezpieczone weryfikacją dwuetapową (2FA) przez SMS.',
      email: 'Twoje konto jest teraz zabezpieczone weryfikacją dwuetapową (2FA) przez e-mail.',
      totp: 'Twoje konto jest teraz zabezpieczone weryfikacją dwuetapową (2FA) za pomocą aplikacji uwierzytelniającej.',
    },
    disabled: 'Twoje konto <b>nie</b> jest zabezpieczone weryfikacją dwuetapową (2FA).',
    enable: 'Włącz 2FA',
    disable: 'Wyłącz 2FA',
    change: 'Zmień metodę 2FA',
    failedToFetch: 'Nie udało się pobrać twoich ustawień 2FA.',
  },
  verify: {
    confirmMessageTitle: 'Potwierdź, kim jesteś.',
    sms: {
      confirmMessageTitle: 'Potwierdź, kim jesteś, metodą, której już używasz: SMS',
      confirmMessageBody:
        'Dla większego bezpieczeństwa wysłaliśmy SMS z kodem zabezpieczającym na numer <b>{{phoneNumber}}</b>. Wpisz ten kod poniżej, aby przejść dalej.',
    },
    email: {
      confirmMessageTitle: 'Potwierdź, kim jesteś, metodą, której już używasz: e-mail',
      confirmMessageBody:
        'Dla większego bezpieczeństwa wysłaliśmy e-mail z kodem zabezpieczającym na adres <b>{{emailAddress}}</b>. Wpisz ten kod poniżej, aby przejść dalej.',
    },
    totp: {
      confirmMessageTitle: 'Potwierdź, kim jesteś, metodą, której już używasz: aplikacja uwierzytelniająca',
      confirmMessageBody:
        'Dla większego bezpieczeństwa twoja aplikacja uwierzytelniająca pokazuje kod zabezpieczający. Wpisz ten kod poniżej, aby przejść dalej.',
      step1: { title: 'Krok 1: Pobierz aplikację uwierzytelniającą' },
      step2: {
        title: 'Krok 2: Połącz aplikację uwierzytelniającą',
        description: 'Zeskanuj poniższy kod QR aplikacją uwierzytelniającą. Albo wpisz tajny klucz ręcznie.',
        descriptionMobile: 'Wpisz tajny klucz ręcznie w aplikacji uwierzytelniającej.',
        cantScan: 'Nie możesz zeskanować kodu QR?',
        enterSecret: 'Wpisz wtedy ten tajny klucz:',
        secret: 'Tajny klucz',
        copy: 'Skopiuj tajny klucz',
      },
      step3: {
        title: 'Krok 3: Wpisz kod zabezpieczający',
        description: 'Wpisz 6-cyfrowy kod zabezpieczający, który pokazuje aplikacja uwierzytelniająca.',
      },
    },
    countDown: 'Możesz poprosić o nowy kod za {{countDown}}s',
    sendNewCode: 'Wyślij nowy kod zabezpieczający',
    tryAgain: 'Spróbuj ponownie',
  },
  errors: {
    TwoFactorTooManyAttempts: 'Zbyt wiele razy wpisano błędny kod zabezpieczający.',
    TwoFactorIncorrectCode: 'Kod zabezpieczający jest nieprawidłowy. Pozostałe próby: {{allowedFails}}.',
    requestFailed: 'Coś poszło nie tak. Spróbuj ponownie.',
    sms: { 'TwoFactorTooManyAttempts-description': 'Poproś poniżej o nowy kod zabezpieczający przez SMS.' },
    email: {
      'TwoFactorTooManyAttempts-description': 'Poproś poniżej o nowy kod zabezpieczający przez e-mail.',
    },
    totp: {
      'TwoFactorTooManyAttempts-description':
        'Skonfiguruj poniżej ponownie swoją aplikację uwierzytelniającą.',
    },
  },
  selectMethod: {
    label: 'Wybierz metodę weryfikacji dwuetapowej (2FA). Możesz wybrać jedną.',
    sms: { name: 'SMS', description: 'Otrzymujesz kod zabezpieczający przez SMS.' },
    totp: {
      name: 'Aplikacja uwierzytelniająca',
      description: 'Używasz kodu zabezpieczającego z aplikacji uwierzytelniającej.',
      safestOption: 'Najbezpieczniejsza opcja',
    },
    email: { name: 'E-mail', description: 'Otrzymujesz kod zabezpieczający przez e-mail.' },
    submit: 'Skonfiguruj wybraną metodę',
    warning: 'Uwaga!',
    changeNotice:
      'Zmieniasz teraz metodę weryfikacji dwuetapowej (2FA). Po skonfigurowaniu nowej metody stara przestanie działać.',
  },
  validation: { valueMissing: 'To pole jest wymagane.' },
};
