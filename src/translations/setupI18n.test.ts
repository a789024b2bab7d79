import i18next from 'i18next';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type EnvironmentConfig, setEnvironmentConfig } from '@/app/config/config';
import { LoggingService } from '@/app/logging/loggingService';
import { Translatable } from '@/app/request/translatable';
import { errorText, hasText } from './hasText';
import { getI18n, setupI18n } from './setupI18n';

/**
 * Takes the place of fetch, so that its calls are the requests that the setup makes to the portal.
 */
const portal = vi.fn<typeof fetch>();

/**
 * The preferred language only reaches the app through the browser's list, and with a region: "de"
 * becomes "de-XX", so the setup has to match it to a plain "de".
 */
const start = async (languages: string[], useFormalLanguage = true, preferred = languages[0]!) => {
  vi.stubGlobal('navigator', { languages: [`${preferred}-XX`] });
  // Must come before setupI18n, which reads the config at once. The customer has to be the one
  // that the tests are built for, or loadStaticResources throws.
  setEnvironmentConfig({
    activeLanguages: languages.map((key) => ({ key })),
    customer: 'halvern',
    endpoint: 'https://portal.test',
    useFormalLanguage,
  } as EnvironmentConfig);
  await setupI18n();
  return getI18n()!;
};

/**
 * Wraps the texts as requestPortalTexts unpacks them. Each call makes a new response, because a
 * body can be read only once.
 */
const answer = (result: unknown) => Promise.resolve(Response.json({ result }));

// The reset also sets the count of calls back to zero. Unless a test says otherwise, the portal
// answers an empty list: it is reachable but has no texts.
beforeEach(() => {
  vi.stubGlobal(
    'fetch',
    portal.mockReset().mockImplementation(() => answer([])),
  );
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  // The library keeps its shared instance for the whole run of an app.
  Object.assign(i18next, { isInitialized: false, languages: undefined, language: undefined });
});

// The order of the namespaces decides which text wins, so "formal" must stand before "default".
// The two of the framework are not in the list that setupI18n passes: i18nSetup puts them behind
// it.
it('speaks formal Dutch over one request to the portal', async () => {
  const i18n = await start(['nl']);
  expect(i18n.options.ns).toEqual([
    'customer',
    'portal',
    'portalLocal',
    'formal',
    'default',
    'functionalComponentsFormal',
    'functionalComponentsDefault',
  ]);
  expect(i18n.language).toBe('nl');
  // Only the "portal" namespace goes over the network; requestTable takes the others from the
  // build. With Dutch alone there is no second language to fetch either.
  expect(portal).toHaveBeenCalledTimes(1);
  const [address, request] = portal.mock.lastCall!;
  // The query with "ns" and "lng" is for requestTable, which cuts it off; the portal learns the
  // language from the header.
  expect(address).toBe('https://portal.test/portal/core/frontend/gettranslations/format/json');
  expect(request?.headers).toMatchObject({ 'X-Portal-Language': 'nl_NL' });

  expect(i18n.t('offersPage.alerts.incomeStatement')).toBe('Uw inkomensverklaring ontbreekt');
  expect(i18n.t('offerList.noOffers')).toBe('Deze lijst is leeg');
  expect(i18n.t('language.googleTranslate.title', { count: 1 })).toBe(
    'U kunt deze app met Google Translate vertalen',
  );
  expect(i18n.t('onboarding.notificationsStep.header')).toBe('Berichten');
  // The app blanks out the framework's promise.
  expect(i18n.t('onboarding.notificationsStep.promise')).toBe('');
  expect(i18n.t('Kosten')).toBe('Kosten');
  expect(i18n.t('Person')).toBe('persoon');
  expect(i18n.t('OfferDetails.inclusive')).toBe('incl.');
  // A key without a text comes back as it was asked for. By default i18next reads a colon as the
  // end of a namespace and a full stop as a step into a group, which would cut this sentence up.
  expect(i18n.t('Een zin: met een punt. En meer.')).toBe('Een zin: met een punt. En meer.');
});

it('speaks informal Dutch when the customer does', async () => {
  const i18n = await start(['nl'], false);
  expect(i18n.t('offersPage.alerts.incomeStatement')).toBe('Je inkomensverklaring ontbreekt');
  expect(i18n.t('onboarding.start')).toBe('Aan de slag!');
});

// The Dutch portal gets a text of its own and the others get none, so "ste" can only come from the
// portal.
it('prefers the portal over its built-in copy, and the language over the fallback', async () => {
  portal.mockImplementation((_, request) =>
    answer(
      (request!.headers as Record<string, string>)['X-Portal-Language'] === 'nl_NL' ? { th: 'ste' } : [],
    ),
  );
  const i18n = await start(['nl', 'en', 'de'], true, 'nl');
  // One request for Dutch and one for the fallback language; German waits until it is chosen.
  expect(portal).toHaveBeenCalledTimes(2);
  expect(i18n.t('th')).toBe('ste');

  await i18n.changeLanguage('de');
  expect(i18n.t('offersPage.tabs.dwelling')).toBe('Wohnung');
  expect(i18n.t('NetRent')).toBe('Grundmiete');
  // Two texts that differ only in their capital: an alias may not overwrite a key that the table
  // has itself.
  expect(i18n.t('conditions')).toBe('Bedingungen');
  expect(i18n.t('Conditions')).toBe('Wer darf reagieren?');
  // Only the Dutch portal has a text for this one.
  expect(i18n.t('StorageRoom')).toBe('Berging');

  // Both languages are loaded by now, so going back and forth adds nothing to the two requests of
  // the start and the one for German.
  await i18n.changeLanguage('nl');
  await i18n.changeLanguage('de');
  expect(portal).toHaveBeenCalledTimes(3);
});

// The supported languages decide on the fallback language, so both lists are tried. Asked
// namespace by namespace, a Dutch "formal" table could answer before the German "default" one.
it('speaks German throughout to formal customers, with or without English', async () => {
  for (const languages of [
    ['nl', 'de'],
    ['nl', 'en', 'de'],
  ]) {
    const i18n = await start(languages, true, 'de');
    expect(i18n.t('determiningPosition')).toBe('Ihre Position wird ermittelt');
    expect(i18n.t('onboarding.start')).toBe("Los geht's!");
  }
});

it.each([
  ['knows nothing', () => answer([])],
  ['fails', () => Promise.reject(new TypeError('Failed to fetch'))],
])(
  'prefers its own texts to those of the portal in another language when its portal %s',
  async (_, respond) => {
    vi.spyOn(LoggingService, 'error').mockImplementation(() => {});
    // The app has texts of its own for the first two keys, which must win. The third exists
    // nowhere else, so it shows that the fallback's portal is still asked in the end.
    const other = {
      NetRent: 'Basic rent',
      determiningPosition: 'Determining position',
      onlyHere: 'Only here',
    };
    for (const [language, netRent, position] of [
      ['de', 'Grundmiete', 'Ihre Position wird ermittelt'],
      ['nl', 'Kale huurprijs', 'Uw positie wordt bepaald'],
    ]) {
      // The header tells the requests apart: English, the fallback, gets its texts, and the chosen
      // language gets the empty or failing answer.
      portal.mockImplementation((_address, request) =>
        (request!.headers as Record<string, string>)['X-Portal-Language'] === 'en_GB'
          ? answer(other)
          : respond(),
      );
      const i18n = await start(['en', 'nl', 'de'], true, language);
      expect(i18n.t('NetRent')).toBe(netRent);
      expect(i18n.t('determiningPosition')).toBe(position);
      expect(i18n.t('onlyHere')).toBe('Only here');
    }
  },
);

it('speaks formal Dutch throughout, whatever else the app speaks', async () => {
  const i18n = await start(['nl', 'en']);
  expect(i18n.t('onboarding.username')).toBe('Gebruikersnaam');
  expect(i18n.t('onboarding.nextStep')).toBe('Ga verder');
  expect(i18n.t('offersPage.alerts.incomeStatement')).toBe('Uw inkomensverklaring ontbreekt');
});

it('starts in the language that was chosen, as long as the app speaks it', async () => {
  // Any key that is read from storage gives "de", while the browser still prefers Dutch, the first
  // in the list.
  vi.stubGlobal('localStorage', { getItem: () => 'de' });
  expect((await start(['nl', 'de'])).language).toBe('de');
  // The hook runs only after the whole test, so the second start needs this reset here. "de" is
  // not among its languages, and the browser's Dutch is taken.
  Object.assign(i18next, { isInitialized: false, languages: undefined, language: undefined });
  expect((await start(['nl', 'en'])).language).toBe('nl');
});

// Zero shows the difference: French counts it as one and gets "d'un projet", Dutch counts it as
// more and gets "nieuwbouwprojecten".
it.each([
  ['fr', 0, 'projectOffers', "d'un projet de construction neuve"],
  ['fr', 2, 'projectOffers', 'de projets de construction neuve'],
  ['nl', 0, 'projectOffers', 'van nieuwbouwprojecten'],
  ['nl', 1, 'projectOffers', 'van een nieuwbouwproject'],
  ['en', 1, 'myOffers', 'that you may respond to and that matches your filters.'],
  ['en', 2, 'myOffers', 'that you may respond to and that match your filters.'],
  ['nl', 1, 'myOffers', 'waar u op mag reageren die passen bij uw ingestelde filters.'],
])('uses the plurals of %s for %i of %s', async (language, count, list, text) => {
  const i18n = await start([language]);
  expect(i18n.t(`offerList.title.${list}.subtitle`, { count })).toBe(text);
});

it.each([
  [1, '1 advertentie waarop u ook mag reageren.'],
  [2, '2 advertenties waarop u ook mag reageren.'],
])('counts the listings that filters leave out: %i', async (count, text) => {
  // i18next picks the plural form by "count" alone; "amount" by itself would not choose between
  // "advertentie" and "advertenties".
  const i18n = await start(['nl']);
  expect(i18n.t('offerList.button.filteredOutOffers.subtitle', { amount: count, count })).toBe(text);
});

it('has a Polish plural for every number of languages', async () => {
  vi.spyOn(LoggingService, 'error').mockImplementation(() => {});
  const i18n = await start(['pl', 'en'], true, 'pl');
  // In Polish 2 is "few" and 5 is "many", so each count asks for another form of the key.
  for (const count of [2, 5]) {
    expect(i18n.t('language.googleTranslate.title', { count, lng: 'pl' })).toBe(
      'Lub przetłumacz za pomocą Google Translate',
    );
  }
});

// The ways to fail differ: a status that is not ok, a fetch that rejects, a body that is no JSON,
// and proper JSON whose result is a string instead of a table. None of them may keep setupI18n
// from finishing.
it.each([
  ['refuses', () => Promise.resolve(new Response('down', { status: 500 }))],
  ['is out of reach', () => Promise.reject(new TypeError('Failed to fetch'))],
  ['answers a page', () => Promise.resolve(new Response('<html>'))],
  ['answers no table', () => answer('texts')],
])('starts with the built-in texts when the portal %s', async (_, respond) => {
  // requestPortalTexts logs the body of a refusal, here "down"; the spy keeps that out of the
  // test's output.
  vi.spyOn(LoggingService, 'error').mockImplementation(() => {});
  portal.mockImplementation(respond);
  const i18n = await start(['nl']);
  expect(i18n.t('NetRent')).toBe('Kale huurprijs');
});

it("asks for the portal's texts until they come, and has the screens drawn anew", async () => {
  // The fake clock also moves along with real time, so that start can't hang on a timer that
  // nobody advances.
  vi.useFakeTimers({ shouldAdvanceTime: true });
  vi.spyOn(LoggingService, 'error').mockImplementation(() => {});
  portal.mockImplementation(() => Promise.reject(new TypeError('Failed to fetch')));
  const i18n = await start(['nl']);
  const draw = vi.fn();
  // bindI18n names the events on which react-i18next draws again, so this listener counts what a
  // screen would do.
  i18n.on(i18n.options.react!.bindI18n as string, draw);
  await vi.advanceTimersByTimeAsync(10_000);
  // The request of the start and one new attempt, both failed.
  expect(portal).toHaveBeenCalledTimes(2);
  portal.mockImplementation(() => answer({ NetRent: 'Huur' }));
  // The portal is back, but nothing changes before the next attempt, which falls within the
  // following 20 seconds.
  expect(i18n.t('NetRent')).toBe('Kale huurprijs');
  expect(draw).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(20_000);
  expect(i18n.t('NetRent')).toBe('Huur');
  expect(draw).toHaveBeenCalledTimes(1);
  // Once the texts are there the attempts end: the count stays at three, however long the app runs
  // on.
  await vi.advanceTimersByTimeAsync(100_000);
  expect(portal).toHaveBeenCalledTimes(3);
});

it('does not wait for a portal that never answers', async () => {
  // A signal that has already run out spares the test the real wait.
  vi.spyOn(AbortSignal, 'timeout').mockReturnValue(AbortSignal.abort());
  portal.mockImplementation((_, request) => {
    request!.signal!.throwIfAborted();
    // Reached only if the signal were still open; the start would then hang and the test would run
    // out of time.
    return new Promise(() => {});
  });
  expect((await start(['nl'])).t('NetRent')).toBe('Kale huurprijs');
  // Holds the limit itself, since the mocked signal ignores the number it is given.
  expect(AbortSignal.timeout).toHaveBeenCalledWith(10_000);
});

it('does not start without the file of the customer', async () => {
  // Sets the config by hand, because start always names the customer of the build.
  setEnvironmentConfig({ customer: 'nobody', activeLanguages: [] } as unknown as EnvironmentConfig);
  await expect(setupI18n()).rejects.toThrow('/customers/nobody/translations.json');
});

it('tells keys with a text from those without, and has a text for every error', async () => {
  const i18n = await start(['nl']);
  expect(hasText(i18n, 'jongeren_title')).toBe(true);
  expect(hasText(i18n, 'binnenGemeente_title')).toBe(false);
  expect(hasText(i18n, 'reactiestatus-Afgesloten-woning-positieloos')).toBe(false);

  expect(errorText(i18n, 'error_winkel-reactie-teveel', { max: 2 })).toContain('maximaal 2 advertenties');
  expect(errorText(i18n, 'error_koppeling-mijnoverheid-cancelled')).toContain('MijnOverheid geannuleerd');
  // A code without a text of its own gets the general message.
  expect(errorText(i18n, 'error_onbekende-code')).toBe('Er is een onverwachte fout opgetreden.');
  // A group of texts, which a refusal may happen to be named after.
  expect(hasText(i18n, 'error')).toBe(false);
  // "error" leads to a group and not to a text, so the message given beside it is shown.
  expect(new Translatable('error', 'Geweigerd').translate(i18n)).toBe('Geweigerd');
});

// Each key but "Conditions" fits hasOtherCapitals and gets two aliases: "locatieFilterTitle" is
// also found as "locatiefiltertitle" and "LocatieFilterTitle".
it("shows the portal's own labels whichever way it writes their keys", async () => {
  portal.mockImplementation(() =>
    answer({
      locatieFilterTitle: 'Place',
      Woningsoortfiltertitle: 'Kind of home',
      person: 'person',
      Inschrijfduur: 'Registration time',
      'error_KOPPELING-X': 'Cancelled',
      'Supplied credential is invalid.': 'Wrong password',
      voorStudentenEnStagiairsInDeRegio_content: 'Students first',
      Conditions: 'Who may respond',
    }),
  );
  const i18n = await start(['en', 'nl']);
  expect(i18n.t('LocatieFilterTitle')).toBe('Place');
  expect(i18n.t('Woningsoortfiltertitle')).toBe('Kind of home');
  expect(i18n.t('Person')).toBe('person');
  expect(i18n.t('inschrijfduur')).toBe('Registration time');
  expect(i18n.t('error_koppeling-x')).toBe('Cancelled');
  expect(i18n.t('supplied credential is invalid.')).toBe('Wrong password');
  expect(i18n.t('VoorStudentenEnStagiairsInDeRegio_content')).toBe('Students first');
  expect(i18n.t('Conditions')).toBe('Who may respond');
  // "Conditions" fits no pattern and lends its text to no other spelling, so "Who may respond"
  // does not turn up here.
  expect(i18n.t('conditions')).toBe('conditions');
});

it('formats the values of a text', async () => {
  // The portal's own notation: formats behind a bar, with or without spaces around it, and names
  // between percent signs.
  portal.mockImplementation(() =>
    answer({
      from: "{{begin | customdate:'EEEE d MMMM yyyy \\'om\\' HH:mm \\'uur\\''}}",
      until: "{{end|customdate:'\\'tot\\' HH:mm'}}",
      rent: "%name%: {{amount | currency:'€':0}}",
      files: '{{files | humanizedlist}}',
      deadline: 'Reageer voor {{ begin | date }}',
      plain: 'Reageer voor %begin%',
    }),
  );
  const i18n = await start(['nl']);
  // Months count from zero, so 5 is June. The date is in local time, which makes 14:05 hold in
  // every time zone.
  const begin = new Date(2025, 5, 3, 14, 5);
  expect(i18n.t('from', { begin })).toBe('dinsdag 3 juni 2025 om 14:05 uur');
  // A missing value leaves the text empty instead of showing a broken date.
  expect(i18n.t('from', {})).toBe('');
  expect(i18n.t('until', { end: begin })).toBe('tot 14:05');
  // The 0 asks for no decimals; a no-break space keeps the sign and the amount on one line.
  expect(i18n.t('rent', { name: 'Huur', amount: 32500 })).toBe('Huur: €\u00a032.500');
  expect(i18n.t('files', { files: ['a.pdf', 'b.pdf', 'c.pdf'] })).toBe('a.pdf, b.pdf en c.pdf');
  expect(i18n.t('deadline', { begin })).toBe('Reageer voor 3 juni 2025');
  // A date without a format is written like one with "date", also between percent signs.
  expect(i18n.t('plain', { begin })).toBe('Reageer voor 3 juni 2025');
});
