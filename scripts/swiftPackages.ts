/**
 * Finds the packages for which the plugins' Package.swift files leave no common version. Each rule
 * becomes a range of numbers that includes its start but not its end, and a package is possible
 * when the highest start lies below the lowest end. A version is packed into one number, 11.6.0
 * into 11006000, which keeps the order right while minor and patch stay below 1000.
 */
const toNumber = (major = 0, minor = 0, patch = 0) => (major * 1000 + minor) * 1000 + patch;

/** From `from: "8.0.0"`, `.upToNextMajor(from: "12.7.0")` or `"11.6.0"..<"12.0.0"`: the lowest version, and the end. */
const toRange = (rule: string) => {
  const [first, last] = [...rule.matchAll(/"(\d+)\.(\d+)\.(\d+)"/g)].map((match) =>
    match.slice(1).map(Number),
  );
  if (!first) throw new Error(`Unknown range of versions: ${rule}`);
  const [major = 0, minor = 0] = first;
  const from = toNumber(...first);
  // Three dots include the last version, so the end moves up by one: "11.6.0"..."12.7.0" ends at
  // 12007001.
  if (last) return { from, end: toNumber(...last) + (rule.includes('...') ? 1 : 0) };
  if (rule.includes('exact')) return { from, end: from + 1 };
  return { from, end: rule.includes('Minor') ? toNumber(major, minor + 1) : toNumber(major + 1) };
};

/** An iPhone's app holds one version of each package. Takes the plugins' `Package.swift`, tells what can't be had. */
export const findConflicts = (manifests: Record<string, string>) => {
  // A rule is read to the end of its line. One without a version of three numbers makes toRange
  // throw.
  const wishes = Object.entries(manifests).flatMap(([plugin, manifest]) =>
    Array.from(manifest.matchAll(/\burl:\s*"(.+?)",\s*(.+)/g), ([, url = '', rule = '']) => ({
      url,
      line: `  ${plugin}: ${rule}`,
      ...toRange(rule),
    })),
  );
  return [...new Set(wishes.map(({ url }) => url))].flatMap((url) => {
    const own = wishes.filter((wish) => wish.url === url);
    // For example, from 2.1.0 starts at 2001000 and up to the next minor of 2.0.0 ends there too,
    // so nothing is left.
    const isPossible = Math.max(...own.map(({ from }) => from)) < Math.min(...own.map(({ end }) => end));
    return isPossible
      ? []
      : [`No version of ${url} suits all plugins:\n${own.map(({ line }) => line).join('\n')}`];
  });
};
