/** Whether the server has another version of the app by now. Not so when it can't be asked. */
const isReplaced = async () => {
  const entry = document.querySelector('script[type="module"][src]')?.getAttribute('src');
  const hostPage = await fetch('/', { cache: 'no-store' });
  return !!entry && hostPage.ok && !(await hostPage.text()).includes(entry);
};

/** A tab may stay open for days. Code that it has not loaded before a new version came is gone from the server. */
export const reloadWhenReplaced = () =>
  window.addEventListener('vite:preloadError', () => {
    isReplaced().then((isOld) => isOld && window.location.reload(), console.warn);
  });
