import '@ionic/react/css/core.css';
import '@ionic/react/css/structure.css';
import { setupIonicReact } from '@ionic/react';

// Tests in a browser press the hardware back button too.
setupIonicReact({ mode: 'ios', hardwareBackButton: true });
