/*
 * Checks what reaches the crash plugin for an error with a stack, for one without, and in a
 * browser.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { simulateShell } from '@/app/platform/shell';
import { FirebaseCrashlyticsService } from './firebaseCrashlyticsService';

const recordException = vi.fn(async () => {});
const reportOn = async (platform: 'android' | 'web', error: Error) => {
  // Clears earlier calls, so that each report is counted by itself.
  recordException.mockClear();
  simulateShell({ platform, plugins: { FirebaseCrashlytics: { recordException } } });
  await FirebaseCrashlyticsService.recordException(error);
};

afterEach(() => simulateShell());

it('reports where on the phone an error arose', async () => {
  const error = new Error('Kapot');
  // A stack in the form Chromium writes; the column, 137, is not passed on.
  error.stack = 'Error: Kapot\n    at openPage (http://localhost/assets/index.js:2:137)';
  await reportOn('android', error);
  const frame = { functionName: 'openPage', fileName: 'http://localhost/assets/index.js', lineNumber: 2 };
  expect(recordException).toHaveBeenCalledExactlyOnceWith({ message: 'Kapot', stacktrace: [frame] });

  // The parser throws without a stack, and the error is then still reported, with an empty list.
  delete error.stack;
  await reportOn('android', error);
  expect(recordException).toHaveBeenCalledExactlyOnceWith({ message: 'Kapot', stacktrace: [] });

  await reportOn('web', error);
  expect(recordException).not.toHaveBeenCalled();
});
