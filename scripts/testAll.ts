/*
 * Runs the checks, the tests and the build one after another as shell commands and adds up their
 * results. A step with a JSON report is counted by its tests, and a step without one counts as a
 * single pass or failure. The first step that fails ends the loop, so the totals then cover only
 * the steps that ran. The exit code is 1 when anything failed.
 */
import { spawnSync } from 'node:child_process';
import { readFileSync, rmSync } from 'node:fs';
import { hasWebKit } from './webkit';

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

/**
 * Suites nest, and specs can hang at any level, which is why specsOf calls itself.
 */
interface Suite {
  suites?: Suite[];
  specs?: { title: string; tests: { status: string }[] }[];
}

/**
 * Fits the reports of both test runners: the counts and testResults are Vitest's, the stats and
 * suites are Playwright's.
 */
interface Report extends Suite {
  numPassedTests?: number;
  numFailedTests?: number;
  testResults?: {
    assertionResults: { fullName: string; status: string; failureMessages: string[] }[];
  }[];
  stats?: { expected: number; unexpected: number; flaky: number };
}

const specsOf = ({ specs = [], suites = [] }: Suite): NonNullable<Suite['specs']> => [
  ...specs,
  ...suites.flatMap(specsOf),
];

/** Tests that passed only when they were tried again. */
const findRetried = (report: Report) => [
  ...(report.testResults ?? [])
    .flatMap(({ assertionResults }) => assertionResults)
    .filter(({ status, failureMessages }) => status === 'passed' && failureMessages.length > 0)
    .map(({ fullName }) => fullName),
  ...specsOf(report)
    .filter(({ tests }) => tests.some(({ status }) => status === 'flaky'))
    .map(({ title }) => title),
];

/**
 * A report that is missing or can't be parsed counts as nothing; the exit status of the command
 * still tells whether the step failed.
 */
const readReport = (file: string): { passed: number; failed: number; retried: string[] } => {
  try {
    const report = JSON.parse(readFileSync(file, 'utf8')) as Report;
    const { numPassedTests: passed = 0, numFailedTests: failed = 0, stats } = report;
    // Having stats marks the report as Playwright's. A flaky test passed in the end: 40 expected,
    // 2 flaky and 1 unexpected make 42 passed and 1 failed.
    const counts = stats
      ? { passed: stats.expected + stats.flaky, failed: stats.unexpected }
      : { passed, failed };
    return { ...counts, retried: findRetried(report) };
  } catch {
    return { passed: 0, failed: 0, retried: [] };
  }
};

let passed = 0;
let failed = 0;
const retried: string[] = [];
// Old reports have to go first, or a step that stops before writing its own would be counted by
// the one of an earlier run.
rmSync('test-results', { recursive: true, force: true });
for (const { name, command, report } of steps) {
  console.log(`\n— ${name}`);
  const { status } = spawnSync(command, {
    shell: true,
    stdio: 'inherit',
    env: { ...process.env, PLAYWRIGHT_JSON_OUTPUT_FILE: 'test-results/playwright.json' },
  });
  // Without a report, failed stays 0 here even when the command failed; the sum below then raises
  // it to 1.
  const result = report ? readReport(report) : { passed: status === 0 ? 1 : 0, failed: 0, retried: [] };
  passed += result.passed;
  retried.push(...result.retried);
  // A step can also fail outside any test.
  failed += status === 0 ? result.failed : Math.max(result.failed, 1);
  if (status !== 0) break;
}
if (retried.length) console.log(`\nOnly at a second try:\n${retried.map((name) => `- ${name}`).join('\n')}`);
if (!hasWebKit()) console.log('\nLeft out: the journey in WebKit, which needs WebKitWebDriver and Xvfb');
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
