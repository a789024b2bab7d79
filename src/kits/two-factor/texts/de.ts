/*
 * Holds the German wording of the screens on which a user turns two-factor authentication on, off
 * or over to another method and enters security codes. The table is plain data: twoFactorResources
 * lists it under the code de, and after registration a text is read by its dotted path, for
 * example verify.sendNewCode. The main branches cover the current state, the check of the user,
 * errors and the choice of a method. Where the wording depends on the method, a branch has entries
 * named sms, email and totp, so the method's name forms one step of the path.
 */
import type { TextTree } from '../../core/kitTexts';

/**
 * Keys and placeholders must equal those of the Dutch table. The shape test in texts.test.ts
 * compares both, so a key that is absent, extra or has a renamed placeholder makes it fail. The
 * compiler does not notice this, since the partial formal Dutch table fits TextTree as well. Write
 * placeholders without spaces inside the braces, because the test's pattern finds no other form.
 * The number of tries stands after a colon, so the sentence reads well for 1 as for 2:
 * "Verbleibende Versuche: 2." Readers are addressed with Sie throughout, and German has no second
 * table for another form of address.
 */
export const de: TextTree = {
  cancel: 'Abbrechen',
  configure: {
    unsecured: 'Nicht mit 2FA gesichert',
    secured: 'Mit 2FA gesichert',
    enabled: {
      sms: 'Ihr Konto ist jetzt mit Zwei-Faktor-Authentifizierung (2FA) per SMS gesichert.',
      email: 'Ihr Konto ist jetzt mit Zwei-Faktor-Authentifizierung (2FA) per E-Mail gesichert.',
      totp: 'Ihr Konto ist jetzt mit Zwei-Faktor-Authentifizierung (2FA) über eine Authenticator-App gesichert.',
    },
    disabled: 'Ihr Konto ist <b>nicht</b> mit Zwei-Faktor-Authentifizierung (2FA) gesichert.',
    enable: '2FA aktivieren',
    disable: '2FA ausschalten',
    change: '2FA-Methode ändern',
    failedToFetch: 'Ihre 2FA-Einstellungen konnten nicht geladen werden.',
  },
  verify: {
    confirmMessageTitle: 'Bestätigen Sie, wer Sie sind.',
    sms: {
      confirmMessageTitle: 'Bestätigen Sie mit der Methode, die Sie bereits nutzen, wer Sie sind: SMS',
      confirmMessageBody:
        'Zur Sicherheit haben wir eine SMS mit einem Sicherheitscode an <b>{{phoneNumber}}</b> gesendet. Geben Sie den Code unten ein, um fortzufahren.',
    },
    email: {
      confirmMessageTitle: 'Bestätigen Sie mit der Methode, die Sie bereits nutzen, wer Sie sind: E-Mail',
      confirmMessageBody:
        'Zur Sicherheit haben wir eine E-Mail mit einem Sicherheitscode an <b>{{emailAddress}}</b> gesendet. Geben Sie den Code unten ein, um fortzufahren.',
    },
    totp: {
      confirmMessageTitle:
        'Bestätigen Sie mit der Methode, die Sie bereits nutzen, wer Sie sind: Authenticator-App',
      confirmMessageBody:
        'Zur Sicherheit zeigt Ihre Authenticator-App einen Sicherheitscode an. Geben Sie diesen Code unten ein, um fortzufahren.',
      step1: { title: 'Schritt 1: Laden Sie eine Authenticator-App herunter' },
      step2: {
        title: 'Schritt 2: Verbinden Sie Ihre Authenticator-App',
        description:
          'Scannen Sie den QR-Code unten mit Ihrer Authenticator-App. Oder geben Sie den geheimen Schlüssel von Hand ein.',
        descriptionMobile: 'Geben Sie den geheimen Schlüssel von Hand in Ihre Authenticator-App ein.',
        cantScan: 'Können Sie den QR-Code nicht scannen?',
        enterSecret: 'Geben Sie dann diesen geheimen Schlüssel ein:',
        secret: 'Geheimer Schlüssel',
        copy: 'Geheimen Schlüssel kopieren',
      },
      step3: {
        title: 'Schritt 3: Geben Sie den Sicherheitscode ein',
        description: 'Geben Sie den 6-stelligen Sicherheitscode ein, den Ihre Authenticator-App anzeigt.',
      },
    },
    countDown: 'Sie können in {{countDown}}s einen neuen Code anfordern',
    sendNewCode: 'Neuen Sicherheitscode senden',
    tryAgain: 'Erneut versuchen',
  },
  errors: {
    TwoFactorTooManyAttempts: 'Sie haben zu oft einen falschen Sicherheitscode eingegeben.',
    TwoFactorIncorrectCode: 'Der Sicherheitscode ist nicht richtig. Verbleibende Versuche: {{allowedFails}}.',
    requestFailed: 'Etwas ist schiefgelaufen. Bitte versuchen Sie es erneut.',
    sms: {
      'TwoFactorTooManyAttempts-description': 'Fordern Sie unten einen neuen Sicherheitscode per SMS an.',
    },
    email: {
      'TwoFactorTooManyAttempts-description': 'Fordern Sie unten einen neuen Sicherheitscode per E-Mail an.',
    },
    totp: { 'TwoFactorTooManyAttempts-description': 'Richten Sie Ihre Authenticator-App unten neu ein.' },
  },
  selectMethod: {
    label: 'Wählen Sie Ihre Methode für die Zwei-Faktor-Authentifizierung (2FA). Sie können eine auswählen.',
    sms: { name: 'SMS', description: 'Sie erhalten einen Sicherheitscode per SMS.' },
    totp: {
      name: 'Authenticator-App',
      description: 'Sie verwenden einen Sicherheitscode aus Ihrer Authenticator-App.',
      safestOption: 'Sicherste Option',
    },
    email: { name: 'E-Mail', description: 'Sie erhalten einen Sicherheitscode per E-Mail.' },
    submit: 'Gewählte Methode einrichten',
    warning: 'Achtung!',
    changeNotice:
      'Sie ändern jetzt Ihre Methode für die Zwei-Faktor-Authentifizierung (2FA). Sobald die neue Methode eingerichtet ist, funktioniert die alte nicht mehr.',
  },
  validation: { valueMissing: 'Dieses Feld ist erforderlich.' },
};
