import { DataService } from '@/app/content/dataService';
import { environments } from '../../customers/environments';
import { environment } from './selection';

// Stands in the host page itself, apart from the app's files: while the browser reads these, the content is on its way.
const settings = environments[environment]?.(__APP_SETTINGS__);
if (settings) DataService.prefetch({ version: __APP_VERSION__, namespace: 'app' }, settings.endpoint);
