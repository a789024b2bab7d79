import { LoggingService } from '@/app/logging/loggingService';
import { customer, environment } from './selection';
import { setup } from './setup';

console.log(`${customer} - ${environment}`);

setup().catch((error: unknown) => {
  LoggingService.error('Failed to setup app', { error: LoggingService.formatError(error) });
});
