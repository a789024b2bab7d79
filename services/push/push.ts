/*
 * Holds registrations in a Map inside one createPush call, so each app starts empty and shares
 * nothing with another. Registering writes the map and the device route reads it under the same
 * key; the other routes don't touch it.
 */
import { Hono } from 'hono';

const groups = ['tipbericht', 'aanbieding-zoekende', 'inschrijving-zoekende'];

interface Registration {
  externalId: string;
  device: { token: string; subscribedNotificationGroups: string[] };
}

/** Keeps which message groups each phone wants. */
export const createPush = () => {
  const devices = new Map<string, Registration['device']>();
  // Both parts count: one token under two external ids makes two entries.
  const keyOf = (externalId: string, token: string) => `${externalId} ${token}`;

  const app = new Hono().basePath('/api/v1');

  app.post('/user/register', async (context) => {
    const { externalId, device } = await context.req.json<Registration>();
    // Registering the same pair again overwrites the stored device, groups included.
    devices.set(keyOf(externalId, device.token), device);
    return context.json({});
  });

  // The pattern lets the token span slashes, as in "abc:d-e/f".
  app.get('/user/:externalId/device/:token{.+}', (context) => {
    const device = devices.get(keyOf(context.req.param('externalId'), context.req.param('token')));
    return device ? context.json(device) : context.json({ type: 'DeviceNotFound' }, 404);
  });

  app.get('/notification/groups', (context) => context.json(groups));

  app.get('/history', (context) => {
    // Date.now counts milliseconds, but the expiry is in whole seconds.
    const inAWeek = Math.floor(Date.now() / 1000) + 7 * 24 * 3600;
    return context.json([
      {
        id: 1,
        recipient: context.req.query('recipient'),
        content: {
          title: 'Nieuw aanbod',
          body: 'Er zijn 3 nieuwe woningen die bij u passen.',
          data: { notificationGroup: 'tipbericht' },
          expiresAt: inAWeek,
        },
      },
    ]);
  });

  return app;
};
