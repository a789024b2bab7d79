/*
 * Exercises the housing back end from the outside, with the requests that a client sends, from
 * logging in to downloading documents. Each test starts with a newly made client and a login as
 * 'zoeker', who is home seeker 7; tests that need another situation log in as someone else. Most
 * checks write through one address and read the result back through another, so they cover how the
 * records hang together and not just the answer to one request. The numbers expected, such as
 * counts of reactions and ids of offers, depend on the demo records, so a change in those records
 * can break tests here.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { DEMO_CODE, DEMO_PASSWORD } from '../data/people';
import { createTestClient, type Session } from '../testClient';

let client: ReturnType<typeof createTestClient>;
let zoeker: Session;
beforeEach(async () => {
  client = createTestClient();
  zoeker = await client.login('zoeker');
});

/**
 * The extra fields come last, so they can add an audience or replace one of the defaults.
 */
const password = (username: string, more = {}) => ({
  grant_type: 'password',
  username,
  password: DEMO_PASSWORD,
  ...more,
});

describe('tokens', () => {
  it.each([
    ['a wrong password', { ...password('zoeker'), password: 'nee' }, { error: 'invalid_grant' }],
    ['an unknown person', password('niemand'), { error: 'invalid_grant' }],
    ['a second factor', password('tweefactor'), { error: 'mfa_required', mfa_token: expect.any(String) }],
    [
      'a forged refresh token',
      { grant_type: 'refresh_token', refresh_token: 'a.b.c' },
      { error: 'invalid_grant' },
    ],
  ])('refuses %s', async (_, grant, expected) => {
    const { status, body } = await client.grant(grant);
    // Both statuses occur in the table: a wrong password, an unknown person and a bad refresh
    // token give 400, a required second factor gives 403. The error in the body tells them apart.
    expect([400, 403]).toContain(status);
    expect(body).toEqual(expected);
  });

  it('are refreshed at both addresses, with a refresh token that stays valid', async () => {
    const { refreshToken } = zoeker;
    // Both rounds send the same refresh token, so the second one fails if using a token would use
    // it up.
    for (let round = 0; round < 2; round++) {
      const app = await client.grant({ grant_type: 'refresh_token', refresh_token: refreshToken });
      const kit = await client.housing('/zoekende/account/token/refresh', 'POST', { refreshToken });
      // The two addresses name their fields differently, access_token and accessToken, but either
      // token must open the home seeker's record.
      for (const token of [app.body.access_token, kit.body.accessToken]) {
        const answer = await client.housing('/zoekende/7', 'GET', undefined, {
          Authorization: `Bearer ${token}`,
        });
        expect(answer.status).toBe(200);
      }
    }
  });

  it('expire', async () => {
    // The setting has to change before the login below, because the lifetime is meant to apply to
    // tokens issued after it. The token of `zoeker` already exists by then.
    await client.control('patch', { record: 'settings', id: 'tokens', fields: { accessLifetime: 0 } });
    const expired = await client.login('zoeker');
    const answer = await expired.housing('/zoekende/7');
    expect(answer.status).toBe(401);
    // The status alone is not enough: this text is reserved for an ended registration, so an
    // expired token must carry a different one.
    expect(answer.body.message).not.toBe('An authentication exception occurred.');
  });

  // Logging in still works for this account, as the login routes do not look at isEnded. The
  // refusal comes from the session check at the first request with the token.
  it('do not open an ended registration', async () => {
    const { status, body } = await (await client.login('beeindigd')).housing('/zoekende/15');
    expect([status, body.message]).toEqual([401, 'An authentication exception occurred.']);
  });

  it('open the records of their holder only', async () => {
    // Four ways to point at someone else's data: the id in the path, the id in the query, and the
    // ids of two records that belong to another. The answer must be 403 and not 404, so the
    // records have to exist.
    const paths = ['/zoekende/8', '/zoekprofiel?zoekendeId=17', '/zoekprofiel/61', '/reactie/5201'];
    const answers = await Promise.all(
      paths.map((path) => zoeker.housing(path, path.endsWith('61') ? 'DELETE' : 'GET')),
    );
    expect(answers.map(({ status }) => status)).toEqual([403, 403, 403, 403]);
  });
});

describe('looking along', () => {
  it('shows the home seeker switched to', async () => {
    // Goes straight to the app with a string as body, because this route reads its body as text
    // and parses that itself.
    const response = await client.app.request(
      `${client.world.addresses.housing}/api/v1/qab/account/token/passwordless`,
      { method: 'POST', body: JSON.stringify({ username: 'medewerker', otp: DEMO_CODE }) },
    );
    const { token } = (await response.json()) as { token: string };
    const read = (more: Record<string, string>) =>
      client.housing('/zoekende/8?parts=profiel', 'GET', undefined, {
        Authorization: `Bearer ${token}`,
        ...more,
      });
    expect((await read({ 'X-Switch-User': 'zoekende:8' })).body).toMatchObject({
      id: 8,
      profiel: { huishoudgrootte: 1 },
    });
    // Without the header there is no home seeker to look along with: the id becomes NaN, which
    // equals no id, so a valid employee token opens no record by itself.
    expect((await read({})).status).toBe(403);
  });

  // For a home seeker the header is ignored. The id stays 7 from the token, so record 8 is refused
  // just as it would be without the header.
  it('is not open to home seekers', async () => {
    const answer = await zoeker.housing('/zoekende/8', 'GET', undefined, { 'X-Switch-User': 'zoekende:8' });
    expect(answer.status).toBe(403);
  });
});

describe('the second factor', () => {
  // Each call logs in anew and has a new code sent, so it returns a fresh pair. The oob_code only
  // names the sent code; what the person types goes along as binding_code.
  const challenge = async () => {
    const { mfa_token } = (await client.grant(password('tweefactor'))).body;
    const { body } = await client.housing('/mfa/challenge', 'POST', { mfa_token });
    return { mfa_token, oob_code: body.oob_code as string };
  };

  it('completes a login', async () => {
    const sent = await challenge();
    const { body } = await client.grant({ grant_type: 'mfa_oob', ...sent, binding_code: DEMO_CODE });
    expect(body).toEqual({ access_token: expect.any(String), refresh_token: expect.any(String) });
  });

  it('counts wrong codes and then refuses the right one too, until a new code is sent', async () => {
    const sent = await challenge();
    const attempt = (binding_code: string) => client.grant({ grant_type: 'mfa_oob', ...sent, binding_code });
    const tries = [];
    // The three wrong codes use up the tries, leaving 2, 1 and 0. The fourth attempt has the right
    // code but finds no tries left, so it fails as well and reports 0 again.
    for (const code of ['000000', '000001', '000002', DEMO_CODE]) {
      const { body, headers } = await attempt(code);
      // The body is the same for each failure; only the header tells how many tries remain.
      expect(body).toEqual({ error: 'invalid_mfa' });
      tries.push(headers.get('x-ratelimit-remaining'));
    }
    expect(tries).toEqual(['2', '1', '0', '0']);
    // A new code has its own count of three, so the spent one does not stand in its way.
    const fresh = await challenge();
    expect((await client.grant({ grant_type: 'mfa_oob', ...fresh, binding_code: DEMO_CODE })).status).toBe(
      200,
    );
  });

  it('is switched on and off again after the password', async () => {
    // With this audience the password yields a token that only serves to change the second factor.
    // The missing refresh token keeps a client from taking it for a new session.
    const confirmed = await client.grant(password('zoeker', { audience: 'mfa' }));
    expect(confirmed.body.refresh_token).toBeUndefined();
    const mfa_token = confirmed.body.access_token;
    const headers = { Authorization: `Bearer ${mfa_token}` };
    // Reads the list with the ordinary session of `zoeker`, which keeps working next to the
    // separate token for changes.
    const active = async () => {
      const { body } = await zoeker.housing('/mfa/authenticators');
      return body
        .filter(({ active }: { active: boolean }) => active)
        .map((one: { authenticator_id: string }) => one.authenticator_id);
    };

    const { body: enrolment } = await client.housing(
      '/mfa/associate',
      'POST',
      { authenticator_types: ['otp'] },
      headers,
    );
    // Asking for a method does not switch it on yet. That happens when the code for its reference
    // is confirmed, in the grant below.
    expect(await active()).toEqual([]);
    const { reference } = enrolment;
    await client.grant({ grant_type: 'mfa_otp', mfa_token, reference, otp: DEMO_CODE, audience: 'mfa' });
    expect(await active()).toEqual(['totp']);

    await client.housing('/mfa/authenticators/totp', 'DELETE', undefined, headers);
    expect(await active()).toEqual([]);
  });

  // This account already has an active method, so even with the audience 'mfa' the password gives
  // no more than a challenge token. That token may read the list of methods, but removing one
  // takes a token that is issued after the code.
  it('cannot be changed before it was used', async () => {
    const { mfa_token } = (await client.grant(password('tweefactor', { audience: 'mfa' }))).body;
    const headers = { Authorization: `Bearer ${mfa_token}` };
    expect((await client.housing('/mfa/authenticators', 'GET', undefined, headers)).status).toBe(200);
    expect((await client.housing('/mfa/authenticators/sms', 'DELETE', undefined, headers)).status).toBe(401);
  });
});

describe('reactions', () => {
  // `verdict` only asks whether a reaction is possible and `react` really makes one, so a test can
  // check that the two agree.
  const verdict = async (session: Session, zoekendeId: number, toewijzingId: number) =>
    (await session.housing('/reactie/validate', 'POST', { zoekendeId, toewijzingId })).body.mogelijkeReactie;
  const react = (session: Session, zoekendeId: number, toewijzingId: number) =>
    session.housing('/reactie', 'POST', { zoekendeId, toewijzingId, motivatie: null });

  it.each([
    ['twice', 'zoeker', 7, 7120, ['WINKEL-REACTIE-DUBBEL']],
    ['after the deadline', 'zoeker', 7, 7601, ['WINKEL-REACTIE-NIETMEERGEPUBLICEERD']],
    ['with too high an income', 'zoeker', 7, 7147, ['WINKEL-REACTIE-INKOMENTEHOOG']],
    ['when too young', 'zoeker', 7, 7148, ['WINKEL-REACTIE-LEEFTIJDOUDERE']],
    ['while blocked', 'geblokkeerd', 9, 7101, ['WINKEL-REACTIE-INSCHRIJVINGBLOKKADE']],
  ])('are refused %s', async (_, username, id, toewijzingId, codes) => {
    const session = await client.login(username);
    expect(await verdict(session, id, toewijzingId)).toMatchObject({
      kanReageren: false,
      kanNietReagerenRedenen: codes,
    });
    const { status, body } = await react(session, id, toewijzingId);
    // The validation gives a list of reasons, while the refusal itself is an error with the first
    // of them.
    expect([status, body]).toEqual([422, { errors: [{ code: codes[0] }] }]);
  });

  // Home seeker 7 starts with 3 active reactions, as the listing test below counts. Two more make
  // 5, and the sixth is refused.
  it('stop at the maximum', async () => {
    expect((await react(zoeker, 7, 7101)).status).toBe(200);
    expect((await react(zoeker, 7, 7102)).status).toBe(200);
    expect((await react(zoeker, 7, 7104)).body).toEqual({ errors: [{ code: 'WINKEL-REACTIE-TEVEEL' }] });
    const { body } = await zoeker.housing('/zoekende/7/kan-reageren-restricties');
    // The other offer is one that can still be accepted, which this test did not make: it is
    // already among the records of home seeker 7.
    expect(body.voorWoning).toEqual({ heeftAndereAanbieding: true, heeftMaximaalAantalReacties: true });
  });

  it('count in the advert and the fast track, until they are withdrawn', async () => {
    const session = await client.login('haastrij');
    // Gathers what three places say about the same reaction: the count in the advert, the count
    // for the fast track, and whether home seeker 11 may react to 7101.
    const state = async () => {
      const offer = await session.search('/woning/101', { woningzoekende: null });
      const haastrij = await session.housing('/zoekende/11/haastrij-gegevens');
      const { kanReageren } = await verdict(session, 11, 7101);
      return [offer.body.numberOfReactions, haastrij.body.aantalReactiesLaatsteReactiePeriode, kanReageren];
    };
    const [reactions, placed] = await state();
    // Pins the starting point at two reactions placed and permission to react, and shows that
    // asking for the state does not change it.
    expect(await state()).toEqual([reactions, 2, true]);
    const { body } = await react(session, 11, 7101);
    // Both counts go up by one, from 2 to 3 for the fast track, and the same dwelling no longer
    // takes a reaction. Withdrawing must bring all three values back.
    expect(await state()).toEqual([reactions + 1, placed + 1, false]);
    expect((await session.housing(`/reactie/${body.id}`)).body).toMatchObject({ type: 'actief' });
    expect((await session.housing(`/reactie/${body.id}`, 'DELETE')).status).toBe(204);
    expect(await state()).toEqual([reactions, 2, true]);
    // Reacting again after a withdrawal makes a new record and does not revive the withdrawn one.
    expect((await react(session, 11, 7101)).body.id).not.toBe(body.id);
  });

  it('stay when they can no longer be withdrawn', async () => {
    const { status, body } = await zoeker.housing('/reactie/5003', 'DELETE');
    expect([status, body.errors[0].code]).toEqual([422, 'WINKEL-REACTIE-KANNIETVERWIJDERDWORDEN']);
  });

  // The columns are the query, the total and the number on the page. Without a limit a page holds
  // 10. Pages count from 0, so page=1 with a limit of 50 holds the remaining 60 - 50 = 10. Without
  // types the total is 69: the 9 current reactions and the 60 historical ones.
  it.each([
    ['&types[]=actief', 3, 10],
    ['&types[]=actief&types[]=inbehandeling', 9, 9],
    ['&types[]=historisch&limit=50&page=1', 60, 10],
    ['', 69, 10],
  ])('are listed: %s', async (query, totalCount, onPage) => {
    const { body } = await zoeker.housing(`/reactie?zoekendeId=7${query}`);
    expect(body._metadata.page.totalCount).toBe(totalCount);
    expect(body.data).toHaveLength(Math.min(onPage, totalCount));
  });

  it('are found by a part of the address and sorted', async () => {
    const { body } = await zoeker.housing(
      '/reactie?zoekendeId=7&limit=99&adres=bruggen&sort=positie&direction=asc',
    );
    // The limit of 99 is above the 69 reactions there are, so the whole result is on one page and
    // its order can be checked at once.
    const positions = body.data.map(({ positie }: { positie: number }) => positie);
    expect(positions).toEqual(positions.toSorted((left: number, right: number) => left - right));
    // Keeps the check on the order from passing on an empty or very short list. The search is in
    // lower case while the place is written 'Bruggen', so case must not matter.
    expect(body.data.length).toBeGreaterThan(3);
    for (const { toewijzing } of body.data) expect(toewijzing.woning.plaatsnaam).toBe('Bruggen');
  });

  it('are found by the address as it is shown', async () => {
    // Takes whichever reaction of home seeker 7 has an addition to its house number, since the
    // hyphen before the addition is what the search has to cope with.
    const { toewijzing } = [...client.world.records.reacties.values()].find(
      ({ zoekendeId, toewijzing }) => zoekendeId === 7 && toewijzing.woning.huisnummertoevoeging,
    )!;
    const { straatnaam, huisnummer, huisnummertoevoeging, plaatsnaam } = toewijzing.woning;
    const address = `${straatnaam} ${huisnummer}-${huisnummertoevoeging}, ${plaatsnaam}`;
    const { body } = await zoeker.housing(`/reactie?zoekendeId=7&adres=${encodeURIComponent(address)}`);
    // The full address must lead to this one reaction and no other.
    expect(body.data).toEqual([expect.objectContaining({ toewijzing })]);
  });
});

describe('offers made', () => {
  const open = async (id: number) => (await zoeker.housing(`/aanbieding/${id}`)).body;
  const answer = (id: number, action: string, body?: object) =>
    zoeker.housing(`/aanbieding/${id}/${action}`, 'POST', body);

  it('take interest once', async () => {
    expect((await answer(803, 'interesse')).status).toBe(204);
    // Only the interest is used up; showing disinterest stays possible afterwards.
    expect(await open(803)).toMatchObject({ reactie: 1, acties: ['desinteresseTonen'] });
    expect((await answer(803, 'interesse')).status).toBe(422);
  });

  it('are accepted', async () => {
    await answer(801, 'accepteren', { rekeningnummer: 'NL91ABNA0417164300', rekeninghouder: 'N. van Dalen' });
    // The empty acties are what close the offer: a later refusal would no longer find its action
    // in the list.
    expect(await open(801)).toMatchObject({ acties: [], toewijzing: { status: { code: 'Geaccepteerd' } } });
  });

  it('are refused: out of the list, still to be opened, with the reason at the reaction', async () => {
    await answer(801, 'weigeren', { weigerredenId: 2 });
    const { body: list } = await zoeker.housing('/aanbiedingen?zoekendeId=7&language=nl');
    // Offer 801 has left the list, yet the next step opens it by its id.
    expect(list.data.map(({ id }: { id: number }) => id)).toEqual([802, 803, 804]);
    const { toewijzing, acties } = await open(801);
    expect(acties).toEqual([]);
    const { body: past } = await zoeker.housing('/reactie?zoekendeId=7&types[]=historisch&limit=99');
    // The reaction is found through the allocation it shares with the offer. It holds the name of
    // the reason, not the id 2 that was sent, and the refusal has raised the position by one, here
    // to 2.
    expect(past.data.find((reactie: typeof past) => reactie.toewijzing.id === toewijzing.id)).toMatchObject({
      persoonlijkeAanbiedinggegevens: { weigeringsReden: 'De huur is te hoog' },
      toewijzing: { huidigeAanbieding: { reactie: { positie: 2 }, zoekende: { zoekendeVanReactie: false } } },
    });
  });

  // Giving an answer about the viewing does not remove the action, so the home seeker can change
  // it afterwards.
  it('remember who comes to the viewing', async () => {
    await answer(802, 'aanwezig-bij-bezichtiging');
    expect((await open(802)).bezichtiging.aanwezigheid).toBe('1');
    await answer(802, 'afwezig-bij-bezichtiging');
    expect((await open(802)).bezichtiging.aanwezigheid).toBe('0');
  });
});

describe('search profiles', () => {
  // Writing and reading use different names for the same values: minimaleHuurprijs 450 comes back
  // as kaleHuurVan 450, and zoektNaarKoop as zoektNaarKopen. The two objects are kept side by side
  // to check that translation.
  const written = {
    zoektNaarKoop: false,
    minimaleHuurprijs: 450,
    maximaleHuurprijs: 800,
    toewijzingModelCategorieIds: [1],
    plaatsIds: [100],
    additionalCategories: ['parkingStorage'],
  };
  const read = {
    zoektNaarKopen: false,
    kaleHuurVan: 450,
    kaleHuurTot: 800,
    modelCategorieIds: [1],
    plaatsIds: [100],
  };

  it('are made, changed and removed', async () => {
    const session = await client.login('nieuw');
    const profile = async () => (await session.housing('/zoekprofiel?zoekendeId=8')).body;
    // Having no profile is not an error: the answer then holds just the id of the home seeker.
    expect(await profile()).toEqual({ zoekendeId: 8 });

    await session.housing('/zoekprofiel', 'POST', { zoekendeId: 8, zoekprofiel: written });
    const { id, ...made } = await profile();
    expect(made).toMatchObject(read);
    // This field may be sent along but is not part of what is read back.
    expect(Object.keys(made)).not.toContain('additionalCategories');

    // Sends the whole profile with one list emptied. The id must stay the same, so a change does
    // not make a second profile.
    await session.housing(`/zoekprofiel/${id}`, 'PUT', { ...written, plaatsIds: [] });
    expect(await profile()).toMatchObject({ id, plaatsIds: [] });
    await session.housing(`/zoekprofiel/${id}`, 'DELETE');
    expect(await profile()).toEqual({ zoekendeId: 8 });
  });
});

it('registers for a project once', async () => {
  const registrations = async () => (await zoeker.housing('/project/aanmeldingen?zoekendeId=7')).body.data;
  // The second round must be accepted like the first without adding a registration.
  for (let time = 0; time < 2; time++) {
    expect((await zoeker.housing('/project/404/aanmelding', 'POST', { zoekendeId: 7 })).status).toBe(204);
  }
  // The registration that was there from the start comes first, because a Map keeps the order of
  // insertion, so the new one is second.
  const [, made] = await registrations();
  expect(await registrations()).toEqual([
    { id: 9001, projectId: 402 },
    { id: made.id, projectId: 404 },
  ]);
  // The second removal finds nothing left and must still answer 204.
  for (let time = 0; time < 2; time++) {
    const removed = await zoeker.housing(`/project/aanmelding/${made.id}`, 'DELETE', { hash: '' });
    expect(removed.status).toBe(204);
  }
  expect(await registrations()).toHaveLength(1);
});

it('sends documents with their names', async () => {
  // Documents 1 and 2 cover both forms of the header: an odd number gives the plain file name, an
  // even one the encoded name.
  const names = await Promise.all(
    [1, 2].map(async (id) => {
      // Issues a token directly and uses the raw response, as the test needs the header and the
      // start of the file. Person 71 has to belong to home seeker 7, or the answer would be 403.
      const token = client.world.tokens.issue(7);
      const response = await client.app.request(
        `${client.world.addresses.housing}/api/v1/persoon/71/document/${id}`,
        { headers: { Authorization: `Bearer ${token}` } },
      );
      expect((await response.text()).startsWith('%PDF')).toBe(true);
      return response.headers.get('content-disposition');
    }),
  );
  expect(names[0]).toContain('filename="');
  expect(names[1]).toContain("filename*=UTF-8''");
});
