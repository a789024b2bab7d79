import { LoggingService } from '@/app/logging/loggingService';
import { reloadWhenReplaced } from './reloadWhenReplaced';
import { customer, environment } from './selection';
import { setup } from './setup';

console.log(`${customer} - ${environment}`);

reloadWhenReplaced();
setup().catch((error: unknown) => {
  LoggingService.error('Failed to setup app', { error: LoggingService.formatError(error) });
});
