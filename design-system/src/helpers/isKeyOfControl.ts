const controls = 'a, button, input, select, textarea, summary, audio, video, [role="button"]';

/** Whether a key was pressed in a control that the page put into the host, and that needs the key itself. */
export const isKeyOfControl = (event: KeyboardEvent, host: Element): boolean => {
  const origin = event.composedPath()[0];
  if (!(origin instanceof HTMLElement) || origin.getRootNode() === host.shadowRoot) return false;
  return origin.isContentEditable || origin.matches(controls);
};
