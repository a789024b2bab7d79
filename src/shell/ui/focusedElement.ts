/** The element that has the focus itself, also inside an element of the design system. */
export const getFocusedElement = () => {
  let element = document.activeElement;
  while (element?.shadowRoot?.activeElement) element = element.shadowRoot.activeElement;
  return element instanceof HTMLElement && element !== document.body ? element : undefined;
};

/** Whether the element took the focus: it may be gone or hidden by now. */
export const giveFocus = (element?: Element | null) => {
  if (!(element instanceof HTMLElement) || element === document.body) return false;
  element.focus({ preventScroll: true });
  return element === document.activeElement || element === getFocusedElement();
};
