export enum LogLevel {
  DEBUG = 'debug',
  INFO = 'info',
  WARNING = 'warning',
  ERROR = 'error',
}

const writers = {
  [LogLevel.DEBUG]: console.debug,
  [LogLevel.INFO]: console.info,
  [LogLevel.WARNING]: console.warn,
  [LogLevel.ERROR]: console.error,
};

let userId: string | undefined;

/** Diagnostics for developers. Callers never hand in tokens, codes or whole requests. */
export const LoggingService = {
  log(level: LogLevel, message: string, data?: Record<string, unknown>) {
    writers[level](message, ...(data ? [userId ? { userId, ...data } : data] : []));
  },
  error(message: string, data?: Record<string, unknown>) {
    LoggingService.log(LogLevel.ERROR, message, data);
  },
  /** A form of any thrown value that a log can hold. */
  formatError(error: unknown): Record<string, unknown> {
    if (error instanceof Error) return { name: error.name, message: error.message, stack: error.stack };
    return { message: typeof error === 'object' ? JSON.stringify(error) : String(error) };
  },
  setUserId(id: string | undefined) {
    userId = id;
  },
};
