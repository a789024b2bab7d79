import { copyFileSync } from 'node:fs';

/** The native shell reads its settings from the folder it is synchronised in. */
const customer = process.env.APP_CUSTOMER ?? 'halvern';
copyFileSync(`customers/${customer}/capacitor.config.json`, 'build/capacitor.config.json');
