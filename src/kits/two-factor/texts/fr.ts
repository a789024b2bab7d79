/*
 * Provides the French wording for the two-factor screens, from the status of the account to the
 * messages after a wrong code. twoFactorResources exposes the table under fr, next to the other
 * languages, and components reach it through the shared translation hook rather than by importing
 * it. Setting up an authenticator app has the longest branch, verify.totp, with three numbered
 * steps: get an app, connect it, enter the code. The numbers are part of the titles, so adding or
 * moving a step means editing the titles in each language table that has them.
 */
import type { TextTree } from '../../core/kitTexts';

/**
 * Many of these strings are in double quotes because they contain an apostrophe, as in
 * "d'authentification"; single quotes would end the literal there. Punctuation follows French
 * custom, with a space before a colon, question mark or exclamation mark, so do not trim it to
 * match the other languages. The preposition before a placeholder suits what goes in: "au" for a
 * phone number, "à" for an e-mail address. With allowedFails at 2 the error ends in "Tentatives
 * restantes : 2.", which needs no singular or plural form. Keys and placeholder names have to stay
 * equal to those in the Dutch table.
 */
export const fr: TextTree = {
  cancel: 'Annuler',
  configure: {
    unsecured: 'Non sécurisé par 2FA',
    secured: 'Sécurisé par 2FA',
    enabled: {
      sms: 'Votre compte est maintenant sécurisé par la double authentification (2FA) par SMS.',
      email: 'Votre compte est maintenant sécurisé par la double authentification (2FA) par e-mail.',
      totp: "Votre compte est maintenant sécurisé par la double authentification (2FA) avec une application d'authentification.",
    },
    disabled: "Votre compte n'est <b>pas</b> sécurisé par la double authentification (2FA).",
    enable: 'Activer la 2FA',
    disable: 'Désactiver la 2FA',
    change: 'Changer de méthode 2FA',
    failedToFetch: "Vos préférences 2FA n'ont pas pu être chargées.",
  },
  verify: {
    confirmMessageTitle: 'Confirmez votre identité.',
    sms: {
      confirmMessageTitle: 'Confirmez votre identité avec la méthode que vous utilisez déjà : SMS',
      confirmMessageBody:
        'Pour plus de sécurité, nous avons envoyé un SMS avec un code de sécurité au <b>{{phoneNumber}}</b>. Saisissez ce code ci-dessous pour continuer.',
    },
    email: {
      confirmMessageTitle: 'Confirmez votre identité avec la méthode que vous utilisez déjà : e-mail',
      confirmMessageBody:
        'Pour plus de sécurité, nous avons envoyé un e-mail avec un code de sécurité à <b>{{emailAddress}}</b>. Saisissez ce code ci-dessous pour continuer.',
    },
    totp: {
      confirmMessageTitle:
        "Confirmez votre identité avec la méthode que vous utilisez déjà : application d'authentification",
      confirmMessageBody:
        "Pour plus de sécurité, votre application d'authentification affiche un code de sécurité. Saisissez ce code ci-dessous pour continuer.",
      step1: { title: "Étape 1 : téléchargez une application d'authentification" },
      step2: {
        title: "Étape 2 : associez votre application d'authentification",
        description:
          "Scannez le code QR ci-dessous avec votre application d'authentification. Ou saisissez la clé secrète à la main.",
        descriptionMobile: "Saisissez la clé secrète à la main dans votre application d'authentification.",
        cantScan: 'Vous ne pouvez pas scanner le code QR ?',
        enterSecret: 'Saisissez alors cette clé secrète :',
        secret: 'Clé secrète',
        copy: 'Copier la clé secrète',
      },
      step3: {
        title: 'Étape 3 : saisissez le code de sécurité',
        description:
          "Saisissez le code de sécurité à 6 chiffres affiché par votre application d'authentification.",
      },
    },
    countDown: 'Vous pourrez demander un nouveau code dans {{countDown}}s',
    sendNewCode: 'Envoyer un nouveau code de sécurité',
    tryAgain: 'Réessayer',
  },
  errors: {
    TwoFactorTooManyAttempts: 'Vous avez saisi trop souvent un code de sécurité erroné.',
    TwoFactorIncorrectCode: "Le code de sécurité n'est pas correct. Tentatives restantes : {{allowedFails}}.",
    requestFailed: "Une erreur s'est produite. Veuillez réessayer.",
    sms: {
      'TwoFactorTooManyAttempts-description': 'Demandez ci-dessous un nouveau code de sécurité par SMS.',
    },
    email: {
      'TwoFactorTooManyAttempts-description': 'Demandez ci-dessous un nouveau code de sécurité par e-mail.',
    },
    totp: {
      'TwoFactorTooManyAttempts-description':
        "Configurez à nouveau votre application d'authentification ci-dessous.",
    },
  },
  selectMethod: {
    label: 'Choisissez votre méthode de double authentification (2FA). Vous pouvez en sélectionner une.',
    sms: { name: 'SMS', description: 'Vous recevez un code de sécurité par SMS.' },
    totp: {
      name: "Application d'authentification",
      description: "Vous utilisez un code de sécurité de votre application d'authentification.",
      safestOption: 'Option la plus sûre',
    },
    email: { name: 'E-mail', description: 'Vous recevez un code de sécurité par e-mail.' },
    submit: 'Configurer la méthode choisie',
    warning: 'Attention !',
    changeNotice:
      "Vous changez de méthode de double authentification (2FA). Une fois la nouvelle méthode configurée, l'ancienne ne fonctionnera plus.",
  },
  validation: { valueMissing: 'Ce champ est obligatoire.' },
};
