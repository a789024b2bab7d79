/*
 * Contains the Finnish wording for choosing, setting up, checking and turning off a second login
 * step. It is static data that twoFactorResources publishes as fi; the hooks beside it register
 * the whole set and look texts up by dotted path. General texts sit directly in a branch, and
 * those that differ by method sit one level deeper under sms, email or totp. The same key can
 * occur on both levels: verify.confirmMessageTitle is the general heading, while
 * verify.sms.confirmMessageTitle also names the method in use.
 */
import type { TextTree } from '../../core/kitTexts';

/**
 * Finnish marks case with endings, so a noun that carries the ending comes before each inserted
 * address: "numeroon" before the phone number and "osoitteeseen" before the e-mail address. The
 * value itself can then go in unchanged. Keep that noun when rewording. In the countdown a word
 * follows the placeholder, so 30 gives "30s kuluttua". The tries are written as a label with a
 * number, "Yrityksiä jäljellä: 2.", which fits any count. Placeholders may move within a sentence,
 * but their names must match the Dutch ones or the shape test fails.
 */
export const fi: TextTree = {
  cancel: 'Peruuta',
  configure: {
    unsecured: 'Ei suojattu kaksivaiheisesti',
    secured: 'Suojattu kaksivaiheisesti',
    enabled: {
      sms: 'Tilisi on nyt suojattu kaksivaiheisella tunnistautumisella (2FA) tekstiviestillä.',
      email: 'Tilisi on nyt suojattu kaksivaiheisella tunnistautumisella (2FA) sähköpostilla.',
      totp: 'Tilisi on nyt suojattu kaksivaiheisella tunnistautumisella (2FA) todennussovelluksella.',
    },
    disabled: 'Tiliäsi <b>ei</b> ole suojattu kaksivaiheisella tunnistautumisella (2FA).',
    enable: 'Ota 2FA käyttöön',
    disable: 'Poista 2FA käytöstä',
    change: 'Vaihda 2FA-menetelmä',
    failedToFetch: '2FA-asetustesi hakeminen epäonnistui.',
  },
  verify: {
    confirmMessageTitle: 'Vahvista henkilöllisyytesi.',
    sms: {
      confirmMessageTitle: 'Vahvista henkilöllisyytesi menetelmällä, jota jo käytät: tekstiviesti',
      confirmMessageBody:
        'Turvallisuuden vuoksi lähetimme tekstiviestin, jossa on turvakoodi, numeroon <b>{{phoneNumber}}</b>. Syötä koodi alle jatkaaksesi.',
    },
    email: {
      confirmMessageTitle: 'Vahvista henkilöllisyytesi menetelmällä, jota jo käytät: sähköposti',
      confirmMessageBody:
        'Turvallisuuden vuoksi lähetimme sähköpostin, jossa on turvakoodi, osoitteeseen <b>{{emailAddress}}</b>. Syötä koodi alle jatkaaksesi.',
    },
    totp: {
      confirmMessageTitle: 'Vahvista henkilöllisyytesi menetelmällä, jota jo käytät: todennussovellus',
      confirmMessageBody:
        'Turvallisuuden vuoksi todennussovelluksesi näyttää turvakoodin. Syötä koodi alle jatkaaksesi.',
      step1: { title: 'Vaihe 1: Lataa todennussovellus' },
      step2: {
        title: 'Vaihe 2: Yhdistä todennussovelluksesi',
        description: 'Skannaa alla oleva QR-koodi todennussovelluksellasi. Tai syötä salainen avain käsin.',
        descriptionMobile: 'Syötä salainen avain käsin todennussovellukseesi.',
        cantScan: 'Etkö voi skannata QR-koodia?',
        enterSecret: 'Syötä silloin tämä salainen avain:',
        secret: 'Salainen avain',
        copy: 'Kopioi salainen avain',
      },
      step3: {
        title: 'Vaihe 3: Syötä turvakoodi',
        description: 'Syötä 6-numeroinen turvakoodi, jonka todennussovelluksesi näyttää.',
      },
    },
    countDown: 'Voit pyytää uuden koodin {{countDown}}s kuluttua',
    sendNewCode: 'Lähetä uusi turvakoodi',
    tryAgain: 'Yritä uudelleen',
  },
  errors: {
    TwoFactorTooManyAttempts: 'Syötit väärän turvakoodin liian monta kertaa.',
    TwoFactorIncorrectCode: 'Turvakoodi ei ole oikein. Yrityksiä jäljellä: {{allowedFails}}.',
    requestFailed: 'Jokin meni vikaan. Yritä uudelleen.',
    sms: { 'TwoFactorTooManyAttempts-description': 'Pyydä alla uusi turvakoodi tekstiviestillä.' },
    email: { 'TwoFactorTooManyAttempts-description': 'Pyydä alla uusi turvakoodi sähköpostilla.' },
    totp: { 'TwoFactorTooManyAttempts-description': 'Ota todennussovelluksesi alla uudelleen käyttöön.' },
  },
  selectMethod: {
    label: 'Valitse kaksivaiheisen tunnistautumisen (2FA) menetelmä. Voit valita yhden.',
    sms: { name: 'Tekstiviesti', description: 'Saat turvakoodin tekstiviestillä.' },
    totp: {
      name: 'Todennussovellus',
      description: 'Käytät turvakoodia todennussovelluksestasi.',
      safestOption: 'Turvallisin vaihtoehto',
    },
    email: { name: 'Sähköposti', description: 'Saat turvakoodin sähköpostilla.' },
    submit: 'Ota valittu menetelmä käyttöön',
    warning: 'Huomio!',
    changeNotice:
      'Olet vaihtamassa kaksivaiheisen tunnistautumisen (2FA) menetelmää. Kun uusi menetelmä on käytössä, vanha ei enää toimi.',
  },
  validation: { valueMissing: 'Tämä kenttä on pakollinen.' },
};
