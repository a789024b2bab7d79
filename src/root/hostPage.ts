import { prefetchContent } from '@/app/content/dataService';
import { portals } from '../../customers/portals';
import { restartForLostCode } from './restart';
import { environment } from './selection';

// Stands in the host page itself, apart from the app's files: while the browser reads these, the content is on its way.
restartForLostCode();
const portal = portals[environment];
if (portal) prefetchContent({ version: __APP_VERSION__, namespace: 'app' }, portal);
