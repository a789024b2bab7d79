/** Whether an iPhone's project can hold all plugins together. */
import { existsSync, readFileSync } from 'node:fs';
import { findConflicts } from './swiftPackages';

const { dependencies } = JSON.parse(readFileSync('package.json', 'utf8')) as {
  dependencies: Record<string, string>;
};
/**
 * Only direct dependencies count, and one without a Package.swift in its own folder drops out
 * before the comparison.
 */
const manifests = Object.keys(dependencies)
  .map((name) => [name, `node_modules/${name}/Package.swift`] as const)
  .filter(([, file]) => existsSync(file))
  .map(([name, file]) => [name, readFileSync(file, 'utf8')]);

const conflicts = findConflicts(Object.fromEntries(manifests));
for (const conflict of conflicts) console.error(conflict);
// Every conflict is printed first; the exit code then stops whatever command runs this script.
process.exit(conflicts.length ? 1 : 0);
