/** What is seen follows a moment after the last dot or the unlocking. */
export const activatePageExecuteWithDelay = (callback: () => void, delay = 200) => {
  setTimeout(callback, delay);
};
