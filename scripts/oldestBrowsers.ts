/** What scripts and styles are built for: phones of 2023. */
export const oldestBrowsers = ['ios16.4', 'chrome111'];
