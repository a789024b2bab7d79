/** Whether the page reads from the right where the element stands. */
export const isRightToLeft = (element: Element) => getComputedStyle(element).direction === 'rtl';
