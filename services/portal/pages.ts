/*
 * Builds the content of a housing app as one nested tree of plain page records, in one language
 * per call. Wording that differs by language goes through `write` as Dutch, English and German, in
 * that order, and the resulting strings are placed in titles, tiles and elements made by the
 * helpers from `./elements`. Pages hold their blocks in `elements` and their children in `pages`,
 * while links between pages go by number through the `id` table, so a link can point to a page
 * that stands later in the tree. The tiles, opening hours and small builder functions come first
 * because the returned tree uses them. Nothing is kept between calls: each call builds a new tree.
 */
import { ContentItemType, ImageOrient } from '../../src/app/content/contentTypes';
import {
  button,
  functionality,
  html,
  menu,
  type Page,
  plugin,
  type Task,
  text,
  topTasks,
  type Write,
} from './elements';

/**
 * Numbers of the pages, given a name so that a link and its target can't drift apart. `moving`,
 * for example, is the id of its page, the `uid` of a tile, the `link` of a button and part of a
 * menu address, so changing 61 here changes all four together. Each number must be unique in the
 * whole tree, not just among siblings. The tree also uses numbers written in place, which are not
 * listed here: 11 to 13, 21 to 23, 64 to 66, 73 to 77 and 80. Check those too before adding an
 * entry.
 */
const id = {
  home: 1,
  onboarding: 10,
  footerMenu: 20,
  contact: 30,
  contactDetails: 31,
  questions: 32,
  chat: 33,
  profile: 40,
  more: 50,
  moreHelp: 51,
  moreSettings: 52,
  moreAccount: 53,
  guide: 60,
  moving: 61,
  viewing: 62,
  links: 63,
  messages: 70,
  accessCode: 71,
  privacy: 72,
};

/**
 * Gives an image tag as a string, to be placed in the markup argument of `html`; two results can
 * simply be joined, as the living room and the kitchen are. `name` and `alt` go between double
 * quotes just as they are, so neither may hold a double quote, and `name` includes the file
 * extension. Only the width can vary: the floor plan passes 300 and gets `width="300"
 * height="400"`, while the room pictures leave it out and get 600 by 400. The source starts with a
 * slash and doesn't use `portal`, so a browser resolves it against the host of the document that
 * shows it.
 */
const picture = (name: string, alt: string, width = 600) =>
  `<img src="/portal/uploads/${name}" alt="${alt}" width="${width}" height="400">`;

/** The pages of the portal's app menu, written in one language. `portal` and `outside` are addresses. */
export const createPages = (write: Write, portal: string, outside: string): Page[] => {
  // Short name for the type that most nodes of the tree share; the tiles below use it as a link
  // type too, together with a `uid`. A node of this type may have `elements`, `pages`, both or
  // neither. Nodes of the other types are links and carry their target instead: `url` for the
  // external and satellite ones, `shortcut` with a page number for the internal one. When a node
  // changes from one type to another, its target field has to change along with it.
  const page = ContentItemType.PAGE;

  // The order of these tiles matters, because the home page cuts its five blocks from this one
  // list by position. Blocks 1 and 2 take all six tiles, blocks 3 and 5 take `slice(0, 3)`, which
  // is details, moving and questions, and block 4 takes `slice(2)`, which is questions, income,
  // rent benefit and contact. Questions, at index 2, is therefore in every block. A tile inserted
  // at the front would push questions out of blocks 3 and 5 and bring moving into block 4. `slice`
  // copies the list but not the tiles, so the blocks share the same objects and a change to one
  // tile shows in each block that has it.
  const tasks: Task[] = [
    {
      title: write('Mijn gegevens', 'My details', 'Meine Daten'),
      description: write('Bekijk uw inschrijving', 'See your registration', 'Ihre Registrierung'),
      icon: 'person',
      link: { type: page, uid: id.profile },
    },
    {
      title: write('Verhuizen', 'Moving', 'Umzug'),
      description: write('Stap voor stap', 'Step by step', 'Schritt für Schritt'),
      icon: 'home_work',
      link: { type: page, uid: id.moving },
    },
    {
      title: write('Vragen', 'Questions', 'Fragen'),
      description: write('Antwoord op veel vragen', 'Answers to many questions', 'Häufige Fragen'),
      icon: 'help',
      link: { type: ContentItemType.INTERNAL_LINK, uid: id.questions },
    },
    {
      title: write('Mijn inkomen', 'My income', 'Mein Einkommen'),
      description: write('Voeg uw verklaring toe', 'Add your statement', 'Nachweis hinzufügen'),
      icon: 'euro',
      link: {
        type: ContentItemType.SATELLITE_LINK,
        url: '/mijn-omgeving/mijn-inkomen/',
        isSatelliteLink: true,
        loginRequired: true,
      },
    },
    {
      title: write('Huurtoeslag', 'Rent benefit', 'Wohngeld'),
      description: write('Reken het uit', 'Work it out', 'Ausrechnen'),
      icon: 'calculate',
      link: { type: ContentItemType.EXTERNAL_LINK, url: `${outside}/huurtoeslag`, isSatelliteLink: false },
    },
    {
      title: write('Contact', 'Contact', 'Kontakt'),
      description: write('Bel of mail ons', 'Call or mail us', 'Rufen Sie uns an'),
      icon: 'phone',
      link: { type: page, uid: id.contact },
    },
  ];

  // Makes one onboarding page: an image first, then a text block. `header` is used twice, as the
  // title of the page and as the heading of the text, so the two can't differ. `body` is wrapped
  // in a single paragraph here, so callers pass a bare sentence; text with its own `<p>` tags
  // would end up with nested paragraphs, which HTML doesn't allow. Both strings arrive already
  // translated, because the caller runs `write`. `name` is passed on without a folder or
  // extension, unlike the file names given to `picture`. The caller also picks `slideId`, which
  // must be free in the whole tree.
  const slide = (slideId: number, name: string, header: string, body: string): Page => ({
    id: slideId,
    title: header,
    type: page,
    elements: [functionality('image', { name }), text(header, `<p>${body}</p>`)],
  });

  // Complete paragraphs, unlike the body of a slide, so the contact page hands this to `text`
  // without wrapping it. The telephone number, the mail address and the hours are written out in
  // each of the three languages, and both the number and the address occur twice per language:
  // once in the link and once as the words shown. A change to any of them has to be made in all
  // these places, or customers see different details depending on their language. The `tel:` link
  // has the digits without spaces, and only the visible number is grouped. The hours are also
  // written by language: 8.30 in Dutch and German, 8:30 in English.
  const openingHours = write(
    '<p>Wij zijn bereikbaar op werkdagen van 8.30 tot 17.00 uur.</p><p><strong>Telefoon</strong><br><a href="tel:0881234567">088 123 45 67</a></p><p><strong>E-mail</strong><br><a href="mailto:klantenservice@example.org">klantenservice@example.org</a></p>',
    '<p>You can reach us on working days from 8:30 to 17:00.</p><p><strong>Phone</strong><br><a href="tel:0881234567">088 123 45 67</a></p><p><strong>E-mail</strong><br><a href="mailto:klantenservice@example.org">klantenservice@example.org</a></p>',
    '<p>Sie erreichen uns werktags von 8.30 bis 17.00 Uhr.</p><p><strong>Telefon</strong><br><a href="tel:0881234567">088 123 45 67</a></p><p><strong>E-Mail</strong><br><a href="mailto:klantenservice@example.org">klantenservice@example.org</a></p>',
  );

  // Builds the question list element from a start node and optional overrides. `settings` is
  // spread last, so it wins over the defaults: `questions('1')` keeps the title flag at '1' and
  // both hide flags at '0', while adding `{ hideMenuSubNodes: '1' }` would change that flag alone.
  // It could even replace `startNodeUid`. The flags are strings, and '0' counts as true in a plain
  // JavaScript test, so they have to be compared by value; overrides should be strings as well.
  // Because `settings` is typed as a bare `object`, the compiler doesn't catch a misspelt key: it
  // would be added beside the default, which then stays in force.
  const questions = (startNodeUid: string, settings: object = {}) =>
    plugin(
      'list',
      {
        content: {
          startNodeUid,
          showContentTitle: '1',
          hideMenuStartNode: '0',
          hideMenuSubNodes: '0',
          ...settings,
        },
      },
      'norvokennisbank_content',
    );

  // Position and number are separate things in this tree: the home page has id 1 but sits inside
  // the first group of the More page, next to the housing guide. The three groups under More have
  // only child pages and no elements of their own. One target is written differently by each kind
  // of link: the moving page is the number 61 in a tile, the string '61' in the internal button
  // and '/content/61' in the menu. Addresses that start with a slash contain neither `portal` nor
  // `outside`. Where those two are used, a slash follows them directly, as in
  // `${portal}/privacy/`, so they should be passed without one at the end.
  return [
    {
      id: id.onboarding,
      slug: 'onboarding',
      title: write('Welkom', 'Welcome', 'Willkommen'),
      type: page,
      pages: [
        slide(
          11,
          'onboardinghallo',
          write('Welkom!', 'Welcome!', 'Willkommen!'),
          write(
            'Met deze app zoekt u eenvoudig een huurwoning die bij u past.',
            'With this app you easily find a rented home that suits you.',
            'Mit dieser App finden Sie leicht eine Mietwohnung, die zu Ihnen passt.',
          ),
        ),
        slide(
          12,
          'onboardingnaslag',
          write('Alles bij de hand', 'Everything at hand', 'Alles zur Hand'),
          write(
            'Reageer op woningen en volg uw reacties, waar u ook bent.',
            'Respond to homes and follow your responses wherever you are.',
            'Reagieren Sie auf Wohnungen und verfolgen Sie Ihre Reaktionen, wo Sie auch sind.',
          ),
        ),
        slide(
          13,
          'onboardingcontact',
          write('Altijd op de hoogte', 'Always informed', 'Immer informiert'),
          write(
            'Zie meteen welke woningen bij u passen, en wanneer wij u een woning aanbieden.',
            'See at once which homes suit you, and when we offer you one.',
            'Sehen Sie sofort, welche Wohnungen zu Ihnen passen und wann wir Ihnen eine anbieten.',
          ),
        ),
      ],
    },
    // Without pages of its own the app shows its own navigation.
    { id: id.footerMenu, slug: 'footer-menu', title: 'Menu', type: page },
    {
      id: 21,
      slug: 'forgot-username-link',
      title: write('Gebruikersnaam vergeten', 'Forgotten user name', 'Benutzername vergessen'),
      type: ContentItemType.EXTERNAL_LINK,
      url: '/inloggen/gebruikersnaam-vergeten/',
    },
    {
      id: 22,
      slug: 'forgot-password-link',
      title: write('Wachtwoord vergeten', 'Forgotten password', 'Passwort vergessen'),
      type: ContentItemType.EXTERNAL_LINK,
      url: '/inloggen/wachtwoord-vergeten/',
    },
    {
      id: 23,
      slug: 'register-link',
      title: write('Inschrijven', 'Register', 'Registrieren'),
      type: ContentItemType.EXTERNAL_LINK,
      url: '/inschrijven/',
    },
    {
      id: id.contact,
      slug: 'contact',
      title: write('Contact', 'Contact', 'Kontakt'),
      type: page,
      params: { iconName: 'phone', iconLibrary: 'mui' },
      elements: [functionality('subpage-tabs')],
      pages: [
        {
          id: id.contactDetails,
          title: write('Gegevens', 'Details', 'Angaben'),
          type: page,
          params: { showPaper: true },
          elements: [
            text(write('Klantenservice', 'Customer service', 'Kundendienst'), openingHours),
            button({
              text: write('Plan uw route', 'Plan your route', 'Route planen'),
              url: `${outside}/route`,
              type: 'external',
            }),
            button({
              text: write('Stuur ons een bericht', 'Send us a message', 'Nachricht senden'),
              url: '/contactformulier/',
              type: 'inAppBrowser',
            }),
          ],
        },
        {
          id: id.questions,
          slug: 'veelgestelde-vragen',
          title: write('Vragen', 'Questions', 'Fragen'),
          type: page,
          params: { showPaper: true },
          elements: [questions('1')],
        },
        {
          id: id.chat,
          slug: 'chat',
          title: 'Chat',
          type: page,
          params: { showPaper: true },
          elements: [
            text(
              'Chat',
              write(
                '<p>Stel uw vraag aan een van onze medewerkers.</p>',
                '<p>Put your question to one of our staff.</p>',
                '<p>Stellen Sie Ihre Frage einem unserer Mitarbeiter.</p>',
              ),
            ),
            functionality('chat'),
          ],
        },
      ],
    },
    {
      id: id.profile,
      slug: 'profiel',
      title: write('Profiel', 'Profile', 'Profil'),
      type: page,
      params: { iconName: 'person', iconLibrary: 'mui' },
      elements: [
        functionality('profile-details', {
          urlVerlengen: { url: '/mijn-omgeving/verlengen/', type: 'inAppBrowser', loginRequired: true },
          urlMijnBetalingen: {
            url: '/mijn-omgeving/mijn-betalingen/',
            type: 'inAppBrowser',
            loginRequired: true,
          },
          urlMijnGegevens: { url: '/mijn-omgeving/mijn-gegevens/', type: 'external', loginRequired: true },
          urlMijnInkomen: { url: '/mijn-omgeving/mijn-inkomen/', type: 'external', loginRequired: true },
        }),
        functionality('divider', { height: '2' }),
        plugin('norvoqiv_twofactor', {
          totp: {
            description: write(
              '<p>Installeer eerst een authenticator-app op uw telefoon.</p>',
              '<p>First install an authenticator app on your phone.</p>',
              '<p>Installieren Sie zuerst eine Authenticator-App auf Ihrem Telefon.</p>',
            ),
          },
        }),
      ],
    },
    {
      id: id.more,
      slug: 'meer',
      title: write('Meer', 'More', 'Mehr'),
      type: page,
      params: { iconName: 'menu', iconLibrary: 'mui' },
      elements: [
        functionality('menu', { withSections: true, withIcons: true }),
        functionality('app-version'),
      ],
      pages: [
        {
          id: id.moreHelp,
          title: write('Hulp en uitleg', 'Help and explanation', 'Hilfe und Erklärung'),
          type: page,
          pages: [
            {
              id: id.home,
              slug: 'home',
              title: write('Snel regelen', 'Quick tasks', 'Schnell erledigt'),
              type: page,
              params: { iconName: 'bolt', iconLibrary: 'mui' },
              elements: [
                topTasks(1, write('Veel gekozen', 'Most chosen', 'Oft gewählt'), tasks, portal),
                topTasks(2, write('Direct regelen', 'Do it now', 'Direkt erledigen'), tasks, portal),
                topTasks(3, write('Onderwerpen', 'Subjects', 'Themen'), tasks.slice(0, 3), portal),
                topTasks(
                  4,
                  write('Hulp nodig?', 'Need help?', 'Brauchen Sie Hilfe?'),
                  tasks.slice(2),
                  portal,
                ),
                topTasks(
                  5,
                  write('Ontdek meer', 'Discover more', 'Mehr entdecken'),
                  tasks.slice(0, 3),
                  portal,
                ),
              ],
            },
            {
              id: id.guide,
              slug: 'woonwijzer',
              title: write('Woonwijzer', 'Housing guide', 'Wohnratgeber'),
              type: page,
              params: { iconName: 'menu_book', iconLibrary: 'mui' },
              elements: [functionality('menu', { withIcons: true })],
              pages: [
                {
                  id: id.moving,
                  title: write('Verhuizen', 'Moving', 'Umzug'),
                  type: page,
                  params: { showPaper: true, iconName: 'home_work', iconLibrary: 'mui' },
                  media: ['/portal/uploads/gevel-verhuizen.jpg'],
                  elements: [
                    html('header', {
                      header: write(
                        'Goed voorbereid verhuizen',
                        'Move well prepared',
                        'Gut vorbereitet umziehen',
                      ),
                      subheader: write('In vijf stappen', 'In five steps', 'In fünf Schritten'),
                    }),
                    html(
                      'textpic',
                      {
                        header: write('Uw nieuwe woning', 'Your new home', 'Ihre neue Wohnung'),
                        imageorient: ImageOrient.Center,
                        bodytext: write(
                          '<p>Meet de kamers op en regel op tijd energie, water en internet. Bewaar uw <a href="/mijn-omgeving/documenten/">huurcontract</a> goed.</p>',
                          '<p>Measure the rooms and arrange energy, water and internet in time. Keep your <a href="/mijn-omgeving/documenten/">tenancy agreement</a> safe.</p>',
                          '<p>Messen Sie die Zimmer aus und regeln Sie Strom, Wasser und Internet rechtzeitig. Bewahren Sie Ihren <a href="/mijn-omgeving/documenten/">Mietvertrag</a> gut auf.</p>',
                        ),
                      },
                      `${picture('kamer-woonkamer.jpg', write('Woonkamer', 'Living room', 'Wohnzimmer'))}${picture('kamer-keuken.jpg', write('Keuken', 'Kitchen', 'Küche'))}`,
                    ),
                    html(
                      'image',
                      { imageorient: ImageOrient.Right },
                      picture('plattegrond.svg', write('Plattegrond', 'Floor plan', 'Grundriss'), 300),
                    ),
                    html(
                      'table',
                      { bkg_class: 'vox-bg-grey-25' },
                      write(
                        '<table><tr><th>Wanneer</th><th>Wat</th></tr><tr><td>6 weken</td><td>Huur opzeggen</td></tr><tr><td>2 weken</td><td>Adres doorgeven</td></tr></table>',
                        '<table><tr><th>When</th><th>What</th></tr><tr><td>6 weeks</td><td>Give notice</td></tr><tr><td>2 weeks</td><td>Report your address</td></tr></table>',
                        '<table><tr><th>Wann</th><th>Was</th></tr><tr><td>6 Wochen</td><td>Miete kündigen</td></tr><tr><td>2 Wochen</td><td>Adresse melden</td></tr></table>',
                      ),
                    ),
                    button({
                      text: write('Bekijk het aanbod', 'See the homes on offer', 'Angebot ansehen'),
                      url: '/offers',
                      type: 'app',
                    }),
                  ],
                },
                {
                  id: id.viewing,
                  title: write('Een woning bezichtigen', 'Viewing a home', 'Eine Wohnung besichtigen'),
                  type: page,
                  params: { iconName: 'videocam', iconLibrary: 'mui' },
                  elements: [
                    html(
                      'youtube',
                      {
                        header: write(
                          'Zo verloopt een bezichtiging',
                          'How a viewing goes',
                          'So läuft eine Besichtigung ab',
                        ),
                        tx_youtubevideo_url: 'https://www.youtube.com/watch?v=aqz-KE-bpKQ',
                      },
                      '',
                      true,
                    ),
                    html(
                      'youtubevideo_pi1',
                      {
                        header: write('Let hierop', 'Look out for this', 'Achten Sie darauf'),
                        tx_youtubevideo_url: 'https://vimeo.com/76979871',
                      },
                      '',
                      true,
                    ),
                    functionality('button', {
                      text: write('Meer over verhuizen', 'More about moving', 'Mehr zum Umzug'),
                      type: 'internal',
                      link: String(id.moving),
                      variant: 'outlined',
                    }),
                  ],
                },
                {
                  id: id.links,
                  title: write('Handige links', 'Useful links', 'Nützliche Links'),
                  type: page,
                  params: { showPaper: true, iconName: 'link', iconLibrary: 'mui' },
                  elements: [
                    menu(write('In de app', 'In the app', 'In der App'), [
                      {
                        text: write('Verhuizen', 'Moving', 'Umzug'),
                        url: `/content/${id.moving}`,
                        type: 'internal',
                        iconName: 'home_work',
                        iconLibrary: 'mui',
                      },
                      {
                        text: write('Mijn reacties', 'My responses', 'Meine Reaktionen'),
                        url: '/track-reactions',
                        type: 'app',
                        iconName: 'list-check',
                        iconLibrary: 'fa-solid',
                      },
                    ]),
                    menu(
                      write('Op de website', 'On the website', 'Auf der Website'),
                      [
                        {
                          text: write('Mijn documenten', 'My documents', 'Meine Dokumente'),
                          url: '/mijn-omgeving/documenten/',
                          type: 'inAppBrowser',
                          iconName: 'description',
                          iconLibrary: 'mui',
                          loginRequired: true,
                        },
                        { text: '', url: `${outside}/gemeente`, type: 'external' },
                      ],
                      'dce_dceuid2',
                    ),
                    functionality('app-launcher-button', {
                      text: write('Open de bewonersapp', 'Open the residents’ app', 'Bewohner-App öffnen'),
                      app: 'hovelo-thuis',
                      variant: 'outlined',
                    }),
                  ],
                },
              ],
            },
            {
              id: 64,
              title: write('Contact', 'Contact', 'Kontakt'),
              type: ContentItemType.INTERNAL_LINK,
              shortcut: id.contact,
              params: { iconName: 'phone', iconLibrary: 'mui' },
            },
            {
              id: 65,
              title: write('Mijn documenten', 'My documents', 'Meine Dokumente'),
              type: ContentItemType.SATELLITE_LINK,
              url: '/mijn-omgeving/documenten/',
              isSatelliteLink: true,
              loginRequired: true,
              params: { iconName: 'description', iconLibrary: 'mui' },
            },
            {
              id: 66,
              title: write('Huurtoeslag berekenen', 'Calculate rent benefit', 'Wohngeld berechnen'),
              type: ContentItemType.EXTERNAL_LINK,
              url: `${outside}/huurtoeslag`,
              isSatelliteLink: false,
              params: { iconName: 'calculate', iconLibrary: 'mui' },
            },
          ],
        },
        {
          id: id.moreSettings,
          title: write('Instellingen', 'Settings', 'Einstellungen'),
          type: page,
          pages: [
            {
              id: 73,
              slug: 'language-switch',
              title: write('Taal', 'Language', 'Sprache'),
              type: page,
              params: { showPaper: true, iconName: 'language', iconLibrary: 'mui' },
              elements: [functionality('change-language')],
            },
            {
              id: id.messages,
              title: write('Berichten', 'Messages', 'Nachrichten'),
              type: page,
              params: { showPaper: true, iconName: 'mail', iconLibrary: 'mui' },
              elements: [
                text(
                  write(
                    'Welke berichten wilt u?',
                    'Which messages do you want?',
                    'Welche Nachrichten möchten Sie?',
                  ),
                  write(
                    '<p>U kiest zelf waarover u bericht krijgt op uw telefoon.</p>',
                    '<p>You choose what you get messages about on your phone.</p>',
                    '<p>Sie wählen, worüber Sie auf dem Telefon Nachrichten erhalten.</p>',
                  ),
                ),
                functionality('push-notification-preferences', {
                  urlZoekprofiel: {
                    url: '/mijn-omgeving/mijn-zoekprofiel/',
                    type: 'inAppBrowser',
                    loginRequired: true,
                  },
                }),
              ],
            },
            {
              id: 74,
              slug: 'notification-settings',
              title: write('Meldingen', 'Notifications', 'Mitteilungen'),
              type: page,
              params: { iconName: 'notifications', iconLibrary: 'mui' },
            },
            {
              id: 75,
              slug: 'change-login-method',
              title: write('Manier van ontgrendelen', 'Way of unlocking', 'Art der Entsperrung'),
              type: page,
              params: { showPaper: true, iconName: 'fingerprint', iconLibrary: 'mui' },
              elements: [functionality('change-login-method')],
            },
            {
              id: id.accessCode,
              title: write('Toegangscode wijzigen', 'Change access code', 'Zugangscode ändern'),
              type: page,
              params: { showPaper: true, iconName: 'pin', iconLibrary: 'mui' },
              elements: [functionality('change-digitcode')],
            },
            {
              id: id.privacy,
              title: write('Gegevensverzameling', 'Data collection', 'Datenerfassung'),
              type: page,
              params: { showPaper: true, iconName: 'policy', iconLibrary: 'mui' },
              elements: [functionality('analytics-data-message', { privacyPolicyUrl: `${portal}/privacy/` })],
            },
          ],
        },
        {
          id: id.moreAccount,
          title: write('Account', 'Account', 'Konto'),
          type: page,
          pages: [
            {
              id: 76,
              slug: 'deactivate-session',
              title: write('App vergrendelen', 'Lock the app', 'App sperren'),
              type: page,
              params: { iconName: 'lock', iconLibrary: 'mui' },
            },
            {
              id: 77,
              slug: 'logout',
              title: write('Uitloggen', 'Log out', 'Abmelden'),
              type: page,
              params: { iconName: 'logout', iconLibrary: 'mui' },
            },
          ],
        },
      ],
    },
    {
      id: 80,
      slug: 'inschrijving-verlopen',
      title: write('Inschrijving verlopen', 'Registration ended', 'Registrierung beendet'),
      type: page,
      elements: [
        functionality('inschrijving-verlopen', {
          urlMijnOverzicht: { url: '/mijn-omgeving/', type: 'inAppBrowser', loginRequired: true },
          urlInschrijven: { url: '/inschrijven/', type: 'inAppBrowser' },
        }),
      ],
    },
  ];
};
