import { crashReports } from '@/app/platform/crashReports';
import { isNative } from '@/app/platform/shell';

const parseStack = async (error: Error) => {
  try {
    const { default: library } = await import('error-stack-parser');
    // The package is wrapped once more than its types say.
    const parser = (library as { default?: typeof library }).default ?? library;
    return parser.parse(error).map(({ functionName, fileName, lineNumber }) => ({
      functionName,
      fileName,
      lineNumber,
    }));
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
