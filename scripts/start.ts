import { createServer as createSocket } from 'node:net';
import { createServer } from 'vite';

/** The port itself, or the next one that is free: another copy may be running. */
const findPort = async (port: number): Promise<number> => {
  const isFree = await new Promise<boolean>((resolve) => {
    const socket = createSocket().once('error', () => resolve(false));
    socket.listen(port, '127.0.0.1', () => socket.close(() => resolve(true)));
  });
  return isFree ? port : findPort(port + 1);
};

/** The app for a developer: against the stand-in services, in every language. */
process.env.APP_ENVIRONMENT ??= 'development';
process.env.APP_LANGUAGES ??= 'nl,en,de,fr,fi';
process.env.SERVICES_PORT ??= String(await findPort(4100));
process.env.VITE_STAND_IN_PORT = process.env.SERVICES_PORT;

await import('../services/main');

const server = await createServer();
await server.listen();
console.log('\nThe app');
server.printUrls();
