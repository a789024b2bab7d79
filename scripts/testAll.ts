import { spawnSync } from 'node:child_process';
import { readFileSync, rmSync } from 'node:fs';

/** Every check and test in one run; its last line counts them. */
const steps: { name: string; command: string; report?: string }[] = [
  { name: 'check', command: 'npm run check' },
  {
    name: 'unit and browser tests',
    command: 'vitest run --reporter=default --reporter=json --outputFile.json=test-results/vitest.json',
    report: 'test-results/vitest.json',
  },
  { name: 'build', command: 'npm run build' },
  {
    name: 'whole-app tests',
    command: 'playwright test --reporter=list,json',
    report: 'test-results/playwright.json',
  },
];

interface Report {
  numPassedTests?: number;
  numFailedTests?: number;
  stats?: { expected: number; unexpected: number; flaky: number };
}

const readReport = (file: string): [passed: number, failed: number] => {
  try {
    const report = JSON.parse(readFileSync(file, 'utf8')) as Report;
    if (report.stats) return [report.stats.expected + report.stats.flaky, report.stats.unexpected];
    return [report.numPassedTests ?? 0, report.numFailedTests ?? 0];
  } catch {
    return [0, 0];
  }
};

let passed = 0;
let failed = 0;
rmSync('test-results', { recursive: true, force: true });
for (const { name, command, report } of steps) {
  console.log(`\n— ${name}`);
  const { status } = spawnSync(command, {
    shell: true,
    stdio: 'inherit',
    env: { ...process.env, PLAYWRIGHT_JSON_OUTPUT_FILE: 'test-results/playwright.json' },
  });
  const [good, bad] = report ? readReport(report) : [status === 0 ? 1 : 0, 0];
  passed += good;
  // A step can also fail outside any test.
  failed += status === 0 ? bad : Math.max(bad, 1);
  if (status !== 0) break;
}
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
