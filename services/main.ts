import { createStandIn } from './server';

const { addresses } = await createStandIn({ port: Number(process.env.PORT ?? 4100) });

for (const [name, address] of Object.entries(addresses)) {
  if (name !== 'app') console.log(`${name.padEnd(10)} ${address}`);
}
