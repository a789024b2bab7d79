import { cpSync, mkdirSync, rmSync } from 'node:fs';

/** Puts the icons where the elements ask for them, so that the app can do without an asset host. */
const assets = 'public/@norvo-design-system-assets/15.25.17';
const solidIcons = 'node_modules/@fortawesome/fontawesome-free/svgs/solid';

rmSync(assets, { recursive: true, force: true });
mkdirSync(`${assets}/global-icons`, { recursive: true });
cpSync('node_modules/@material-design-icons/svg/filled', `${assets}/global-icons/mui`, { recursive: true });
// The free set has few regular and no light icons: the solid ones stand in for them.
for (const library of ['fa-solid', 'fa-regular', 'fa-light']) {
  cpSync(solidIcons, `${assets}/global-icons/${library}`, { recursive: true });
  cpSync('design-system/icons', `${assets}/global-icons/${library}`, { recursive: true });
}
