/** Of a row of views as wide as itself. Where texts are read from the right, they are counted to the left. */
export const scrollToView = (row: Element, index: number, behavior: ScrollBehavior) => {
  const side = getComputedStyle(row).direction === 'rtl' ? -1 : 1;
  row.scrollTo({ left: side * index * row.clientWidth, behavior });
};

export const getShownView = (row: Element) => Math.round(Math.abs(row.scrollLeft) / row.clientWidth);
