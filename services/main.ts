/*
 * Starts the services on SERVICES_PORT, or on 4100 when that is not set, and then prints their
 * addresses and the demo logins.
 */
import { accounts, DEMO_CODE, DEMO_PASSWORD, EMPLOYEE } from './data/people';
import { createStandIn } from './server';

const { addresses } = await createStandIn({ port: Number(process.env.SERVICES_PORT ?? 4100) });

const line = (name: string, text: string) => console.log(`  ${name.padEnd(18)} ${text}`);

console.log('Services');
for (const [name, address] of Object.entries(addresses)) {
  // The address of the app is left out of the list of services.
  if (name !== 'app') line(name, address);
}
console.log(`\nLogins, all with the password "${DEMO_PASSWORD}"`);
for (const { username, shows } of accounts) line(username, shows);
console.log(`\nSecurity code: ${DEMO_CODE}`);
console.log(`Look along: /meekijken?zoekendeId=7&username=${EMPLOYEE.username}&otp=${DEMO_CODE}`);
