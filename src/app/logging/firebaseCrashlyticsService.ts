import { crashReports } from '@/app/platform/crashReports';
import { isNative } from '@/app/platform/shell';

const parseStack = async (error: Error) => {
  try {
    const { default: stackParser } = await import('error-stack-parser');
    return stackParser.parse(error);
  } catch {
    return [];
  }
};

export const FirebaseCrashlyticsService = {
  /** Reports an error of the app on the phone; a browser reports nothing. */
  async recordException(error: Error) {
    if (isNative()) await crashReports.recordException(error.message, await parseStack(error));
  },
};
