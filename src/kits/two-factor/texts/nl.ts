/*
 * Holds the informal Dutch wording of the two-factor screens and serves as the reference for the
 * other tables. The shape test measures en, de, fr, fi and pl against it, so a key added here has
 * to be added to those five too. The formal table, nl-formal, lists only what differs and takes
 * the rest from here: "cancel" is absent there and still reads "Annuleren". Customer overrides can
 * replace single texts on top of both.
 */
import type { TextTree } from '../../core/kitTexts';

/**
 * Before adding "je" or "jouw" to a text, check that the formal table has its own version. Without
 * one, a reader who should be addressed with "u" gets the informal sentence;
 * verify.sms.confirmMessageBody can be shared only because it addresses nobody by pronoun. The
 * browser test finds buttons and messages by these exact words, such as "Activeer 2FA" and "Stuur
 * een nieuwe beveiligingscode", so rewording them means changing that test as well. With
 * allowedFails at 2 the error reads "Je hebt nog 2 poging(en)."; the ending in brackets covers
 * both one and several tries.
 */
export const nl: TextTree = {
  cancel: 'Annuleren',
  configure: {
    unsecured: 'Niet beveiligd met 2FA',
    secured: 'Beveiligd met 2FA',
    enabled: {
      sms: 'Je account is nu beveiligd met tweestapsverificatie (2FA) via sms.',
      email: 'Je account is nu beveiligd met tweestapsverificatie (2FA) via email.',
      totp: 'Je account is nu beveiligd met tweestapsverificatie (2FA) via een authenticator-app.',
    },
    disabled: 'Je account is nu <b>niet</b> beveiligd met tweestapsverificatie (2FA).',
    enable: 'Activeer 2FA',
    disable: 'Schakel 2FA uit',
    change: 'Wijzig 2FA-methode',
    failedToFetch: 'Het ophalen van je 2FA-voorkeuren is mislukt.',
  },
  verify: {
    confirmMessageTitle: 'Bevestig wie je bent.',
    sms: {
      confirmMessageTitle: 'Bevestig wie je bent met de methode die je nu al gebruikt: SMS',
      confirmMessageBody:
        'Voor extra veiligheid stuurden we een sms met een beveiligingscode naar <b>{{phoneNumber}}</b>. Vul die code hieronder in om verder te gaan.',
    },
    email: {
      confirmMessageTitle: 'Bevestig wie je bent met de methode die je nu al gebruikt: E-mail',
      confirmMessageBody:
        'Voor extra veiligheid hebben we een e-mail met beveiligingscode verzonden naar <b>{{emailAddress}}</b>. Vul de code hieronder in om verder te gaan.',
    },
    totp: {
      confirmMessageTitle: 'Bevestig wie je bent met de methode die je nu al gebruikt: authenticator-app',
      confirmMessageBody:
        'Voor extra veiligheid zie je een beveiligingscode in je authenticator-app. Vul die beveiligingscode hieronder in om verder te gaan.',
      step1: { title: 'Stap 1: Download een authenticator-app' },
      step2: {
        title: 'Stap 2: Verbind je authenticator-app',
        description:
          'Scan de QR-code hieronder met je authenticator-app. Of voer de geheime sleutel handmatig in.',
        descriptionMobile: 'Voer de geheime sleutel handmatig in je authenticator-app in.',
        cantScan: 'Kun je de QR-code niet scannen?',
        enterSecret: 'Voer dan deze geheime sleutel in:',
        secret: 'Geheime sleutel',
        copy: 'Kopieer de geheime sleutel',
      },
      step3: {
        title: 'Stap 3: Voer de beveiligingscode in',
        description: 'Voer de 6-cijferige beveiligingscode in die je ziet in je authenticator-app.',
      },
    },
    countDown: 'Je kunt een nieuwe code aanvragen in {{countDown}}s',
    sendNewCode: 'Stuur een nieuwe beveiligingscode',
    tryAgain: 'Probeer opnieuw',
  },
  errors: {
    TwoFactorTooManyAttempts: 'Je hebt te vaak een verkeerde beveiligingscode ingevoerd.',
    TwoFactorIncorrectCode: 'De beveiligingscode is niet juist. Je hebt nog {{allowedFails}} poging(en).',
    requestFailed: 'Er ging iets mis. Probeer het opnieuw.',
    sms: {
      'TwoFactorTooManyAttempts-description': 'Vraag hieronder een nieuwe beveiligingscode aan via sms.',
    },
    email: {
      'TwoFactorTooManyAttempts-description': 'Vraag hieronder een nieuwe beveiligingscode aan via email.',
    },
    totp: { 'TwoFactorTooManyAttempts-description': 'Stel hieronder je authenticator-app opnieuw in.' },
  },
  selectMethod: {
    label: 'Kies je methode voor tweestapsverificatie (2FA). Je kunt er één selecteren.',
    sms: { name: 'SMS', description: 'Je ontvangt een beveiligingscode via sms.' },
    totp: {
      name: 'Authenticator-app',
      description: 'Je gebruikt een beveiligingscode uit je authenticator-app.',
      safestOption: 'Veiligste optie',
    },
    email: { name: 'E-mail', description: 'Je ontvangt een beveiligingscode via e-mail.' },
    submit: 'Stel mijn gekozen methode in',
    warning: 'Let op!',
    changeNotice:
      'Je verandert nu je methode voor tweestapsverificatie (2FA). Na het instellen van de nieuwe methode werkt je oude methode niet meer.',
  },
  validation: { valueMissing: 'Dit veld is verplicht.' },
};
