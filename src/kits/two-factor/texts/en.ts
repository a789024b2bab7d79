/*
 * Supplies the English wording for managing two-factor authentication and for the code check at
 * login. twoFactorResources offers the table as en, and the translation hook finds a text by its
 * path through the tree, such as errors.sms.TwoFactorTooManyAttempts-description. Values that are
 * known only at run time enter through four placeholders: phoneNumber, emailAddress, countDown and
 * allowedFails. Nothing is computed here, so a change of wording needs no change of code as long
 * as paths and placeholders stay the same.
 */
import type { TextTree } from '../../core/kitTexts';

/**
 * The phone number and e-mail address stand between bold tags that belong to the text itself. Keep
 * such tags in pairs: the shape test compares keys and placeholders only and does not notice a
 * lost tag. The letter s follows countDown directly, so a value of 30 reads "30s" and must come
 * without a unit of its own. Too many wrong codes has an extra description for each method because
 * the way on differs: a new code is requested for sms and email, whereas the app is set up again
 * for totp.
 */
export const en: TextTree = {
  cancel: 'Cancel',
  configure: {
    unsecured: 'Not secured with 2FA',
    secured: 'Secured with 2FA',
    enabled: {
      sms: 'Your account is now secured with two-factor authentication (2FA) by text message.',
      email: 'Your account is now secured with two-factor authentication (2FA) by e-mail.',
      totp: 'Your account is now secured with two-factor authentication (2FA) with an authenticator app.',
    },
    disabled: 'Your account is <b>not</b> secured with two-factor authentication (2FA).',
    enable: 'Turn on 2FA',
    disable: 'Turn off 2FA',
    change: 'Change 2FA method',
    failedToFetch: 'Your 2FA preferences could not be loaded.',
  },
  verify: {
    confirmMessageTitle: 'Confirm who you are.',
    sms: {
      confirmMessageTitle: 'Confirm who you are with the method you already use: text message',
      confirmMessageBody:
        'For extra security we sent a text message with a security code to <b>{{phoneNumber}}</b>. Enter that code below to continue.',
    },
    email: {
      confirmMessageTitle: 'Confirm who you are with the method you already use: e-mail',
      confirmMessageBody:
        'For extra security we sent an e-mail with a security code to <b>{{emailAddress}}</b>. Enter the code below to continue.',
    },
    totp: {
      confirmMessageTitle: 'Confirm who you are with the method you already use: authenticator app',
      confirmMessageBody:
        'For extra security your authenticator app shows a security code. Enter that code below to continue.',
      step1: { title: 'Step 1: Download an authenticator app' },
      step2: {
        title: 'Step 2: Connect your authenticator app',
        description: 'Scan the QR code below with your authenticator app. Or enter the secret key by hand.',
        descriptionMobile: 'Enter the secret key in your authenticator app by hand.',
        cantScan: "Can't scan the QR code?",
        enterSecret: 'Then enter this secret key:',
        secret: 'Secret key',
        copy: 'Copy the secret key',
      },
      step3: {
        title: 'Step 3: Enter the security code',
        description: 'Enter the 6-digit security code that your authenticator app shows.',
      },
    },
    countDown: 'You can ask for a new code in {{countDown}}s',
    sendNewCode: 'Send a new security code',
    tryAgain: 'Try again',
  },
  errors: {
    TwoFactorTooManyAttempts: 'You entered a wrong security code too many times.',
    TwoFactorIncorrectCode: 'The security code is not correct. Attempts left: {{allowedFails}}.',
    requestFailed: 'Something went wrong. Please try again.',
    sms: { 'TwoFactorTooManyAttempts-description': 'Ask for a new security code by text message below.' },
    email: { 'TwoFactorTooManyAttempts-description': 'Ask for a new security code by e-mail below.' },
    totp: { 'TwoFactorTooManyAttempts-description': 'Set up your authenticator app again below.' },
  },
  selectMethod: {
    label: 'Choose your method for two-factor authentication (2FA). You can select one.',
    sms: { name: 'Text message', description: 'You receive a security code by text message.' },
    totp: {
      name: 'Authenticator app',
      description: 'You use a security code from your authenticator app.',
      safestOption: 'Safest option',
    },
    email: { name: 'E-mail', description: 'You receive a security code by e-mail.' },
    submit: 'Set up the method I chose',
    warning: 'Please note!',
    changeNotice:
      'You are changing your method for two-factor authentication (2FA). Once the new method is set up, your old method no longer works.',
  },
  validation: { valueMissing: 'This field is required.' },
};
