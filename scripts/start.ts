import { createServer } from 'vite';

/** The app for a developer: against the stand-in services, in every language. */
process.env.APP_ENVIRONMENT ??= 'development';
process.env.APP_LANGUAGES ??= 'nl,en,de,fr,fi';
process.env.SERVICES_PORT ??= '4100';
process.env.VITE_STAND_IN_PORT = process.env.SERVICES_PORT;

await import('../services/main');

const server = await createServer();
await server.listen();
console.log('\nThe app');
server.printUrls();
