/** Addresses of the stand-in services, which answer under host names of their own on one port. */
const port = import.meta.env.VITE_STAND_IN_PORT || globalThis.location?.port || '4100';
export const standIn = (host: string) => `http://${host}.localhost:${port}`;

/** The customer's portal in each environment. The host page asks it first, and shows all that this file holds. */
export const portals: Record<string, string> = {
  development: standIn('portal-test'),
  test: standIn('portal-test'),
  acceptance: import.meta.env.VITE_ACCEPTANCE_PORTAL || 'https://www-acc.example.org',
  production: import.meta.env.VITE_PRODUCTION_PORTAL || 'https://www.example.org',
};
