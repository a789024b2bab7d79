/*
 * Calls the push app directly through its request method, without a listening server, to check
 * lookups before and after registration.
 */
import { expect, it } from 'vitest';
import { createPush } from './push';

it('knows a phone once it has registered, whatever signs its token holds', async () => {
  const push = createPush();
  // The slash in the token would end an ordinary route parameter, so this address needs the wider
  // pattern of the device route.
  const device = '/api/v1/user/zoekende:7/device/abc:d-e/f';

  const unknown = await push.request(device);
  expect(unknown.status).toBe(404);
  expect(await unknown.json()).toEqual({ type: 'DeviceNotFound' });

  const register = (subscribedNotificationGroups: string[]) =>
    push.request('/api/v1/user/register', {
      method: 'POST',
      body: JSON.stringify({
        externalId: 'zoekende:7',
        device: { token: 'abc:d-e/f', subscribedNotificationGroups },
      }),
    });
  // The second registration must replace the groups of the first.
  await register([]);
  await register(['tipbericht']);

  expect(await (await push.request(device)).json()).toMatchObject({
    subscribedNotificationGroups: ['tipbericht'],
  });
  expect((await push.request('/api/v1/user/zoekende:8/device/abc:d-e/f')).status).toBe(404);
});
