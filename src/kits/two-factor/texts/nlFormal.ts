import type { TextTree } from '../../core/kitTexts';

/** What differs when the customer says "u". */
export const nlFormal: TextTree = {
  configure: {
    enabled: {
      sms: 'Uw account is nu beveiligd met tweestapsverificatie (2FA) via sms.',
      email: 'Uw account is nu beveiligd met tweestapsverificatie (2FA) via e-mail.',
      totp: 'Uw account is nu beveiligd met tweestapsverificatie (2FA) via een authenticator-app.',
    },
    disabled: 'Uw account is nu <b>niet</b> beveiligd met tweestapsverificatie (2FA).',
    failedToFetch: 'Het ophalen van uw 2FA-voorkeuren is mislukt.',
  },
  verify: {
    confirmMessageTitle: 'Bevestig wie u bent.',
    sms: { confirmMessageTitle: 'Bevestig wie u bent met de methode die u nu al gebruikt: SMS' },
    email: { confirmMessageTitle: 'Bevestig wie u bent met de methode die u nu al gebruikt: E-mail' },
    totp: {
      confirmMessageTitle: 'Bevestig wie u bent met de methode die u nu al gebruikt: authenticator-app',
      confirmMessageBody:
        'Voor extra veiligheid ziet u een beveiligingscode in uw authenticator-app. Vul die beveiligingscode hieronder in om verder te gaan.',
      step2: {
        title: 'Stap 2: Verbind uw authenticator-app',
        description:
          'Scan de QR-code hieronder met uw authenticator-app. Of voer de geheime sleutel handmatig in.',
        descriptionMobile: 'Voer de geheime sleutel handmatig in uw authenticator-app in.',
        cantScan: 'Kunt u de QR-code niet scannen?',
      },
      step3: { description: 'Voer de 6-cijferige beveiligingscode in die u ziet in uw authenticator-app.' },
    },
    countDown: 'U kunt een nieuwe code aanvragen in {{countDown}}s',
  },
  errors: {
    TwoFactorTooManyAttempts: 'U heeft te vaak een verkeerde beveiligingscode ingevoerd.',
    TwoFactorIncorrectCode: 'De beveiligingscode is niet juist. U heeft nog {{allowedFails}} poging(en).',
    totp: { 'TwoFactorTooManyAttempts-description': 'Stel hieronder uw authenticator-app opnieuw in.' },
  },
  selectMethod: {
    label: 'Kies uw methode voor tweestapsverificatie (2FA). U kunt er één selecteren.',
    sms: { description: 'U ontvangt een beveiligingscode via sms.' },
    totp: { description: 'U gebruikt een beveiligingscode uit uw authenticator-app.' },
    email: { description: 'U ontvangt een beveiligingscode via e-mail.' },
    changeNotice:
      'U verandert nu uw methode voor tweestapsverificatie (2FA). Na het instellen van de nieuwe methode werkt uw oude methode niet meer.',
  },
};
