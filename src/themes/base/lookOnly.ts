import '@theme/customerTheme.css';
import { customerPictures, nameLogos } from './customerPictures';
import { customerThemeBuilder } from './customerThemeBuilder';

const colour = (name: string) => `var(--vox-color-${name})`;
const ink = { line: colour('primary'), paper: '#ffffff', accent: colour('accent-01') };

/** For a customer whose theme is a look and nothing else: pictures in its colours, its name for a logo. */
export default customerThemeBuilder(
  {
    ...customerPictures(ink, colour('support-05'), colour('danger')),
    ...nameLogos(__APP_SETTINGS__.customerName, colour('primary')),
  },
  () => ({}),
);
