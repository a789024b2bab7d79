const everything: MutationObserverInit = {
  attributes: true,
  characterData: true,
  childList: true,
  subtree: true,
};

/** Observes an element from now on, deaf to changes of the element's own attributes. */
export const createMutationObserver = (
  element: Node,
  callback: MutationCallback,
  options: MutationObserverInit = everything,
): MutationObserver => {
  const observer = new MutationObserver((records) => {
    const others = records.filter(({ type, target }) => type !== 'attributes' || target !== element);
    if (others.length > 0) callback(others, observer);
  });
  observer.observe(element, options);
  return observer;
};
