/** Down to where content can be seen: footers and the strip under the phone's edge cover the rest. */
export const getVisibleBottom = () => {
  const footerSpace = getComputedStyle(document.documentElement).getPropertyValue('--footer-space');
  const strip = document.querySelector('.app-frame__bottom')?.getBoundingClientRect().height ?? 0;
  return window.innerHeight - (Number.parseInt(footerSpace, 10) || 0) - strip;
};
