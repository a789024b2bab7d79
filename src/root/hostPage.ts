import { DataService } from '@/app/content/dataService';
import { portals } from '../../customers/portals';
import { environment } from './selection';
import { startAgainWhenLost } from './startAgain';

// Stands in the host page itself, apart from the app's files: while the browser reads these, the content is on its way.
startAgainWhenLost();
const portal = portals[environment];
if (portal) DataService.prefetch({ version: __APP_VERSION__, namespace: 'app' }, portal);
