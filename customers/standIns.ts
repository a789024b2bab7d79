/** Addresses of the stand-in services, which answer under host names of their own on one port. */
const port = import.meta.env.VITE_STAND_IN_PORT || globalThis.location?.port || '4100';
const origin = (host: string) => `http://${host}.localhost:${port}`;

export const standIns = {
  endpoint: origin('portal-test'),
  qabEndpoint: `${origin('housing')}/api`,
  apiEndpoint: `${origin('search')}/api`,
  notificationEndpoint: origin('push'),
  designSystemAssetHost: '',
  mapTiles: `${origin('assets')}/tiles/{s}/{z}/{x}/{y}.png`,
};
