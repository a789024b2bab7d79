import { LoggingService } from '@/app/logging/loggingService';
import { guardTaps } from '@/shell/ui/heldTaps';
import { customer, environment } from './selection';
import { setup } from './setup';

const start = async () => {
  console.log(`${customer} - ${environment}`);
  guardTaps();
  try {
    await setup();
  } catch (error) {
    LoggingService.error('Failed to setup app', { error: LoggingService.formatError(error) });
  }
};

// After this file's own turn: to tell the line of what is logged in it, the browser would read the whole file again.
queueMicrotask(start);
