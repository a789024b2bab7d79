import type { FirebaseCrashlyticsPlugin, StackFrame } from '@capacitor-firebase/crashlytics';
import { nativePlugin } from './shell';

const plugin = nativePlugin<FirebaseCrashlyticsPlugin>('FirebaseCrashlytics');

/** A browser reports nothing. */
export const crashReports = {
  recordException: (message: string, stacktrace: StackFrame[]) =>
    plugin.tell((firebase) => firebase.recordException({ message, stacktrace })),
  /** A line that goes along with the next report. */
  log: (message: string) => plugin.tell((firebase) => firebase.log({ message })),
};
