import { spawnSync } from 'node:child_process';

/** Whether this machine has WebKit with its driver, and a screen in memory to show it on. */
export const hasWebKit = () => spawnSync('which', ['WebKitWebDriver', 'Xvfb']).status === 0;
