import { fileURLToPath } from 'node:url';

const packages = new URL('../../node_modules/', import.meta.url);

/** Where a file of an installed package lies. */
export const packageFile = (path: string) => fileURLToPath(new URL(path, packages));
