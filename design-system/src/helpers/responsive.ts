/**
 * Both read the current window width: 500 passes both, 700 only the second.
 */
export const isMobileViewport = () => window.innerWidth < 600;
export const isTabletViewport = () => window.innerWidth < 840;
