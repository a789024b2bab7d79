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
  const hear = (records: MutationRecord[]) => {
    const others = records.filter(({ type, target }) => type !== 'attributes' || target !== element);
    if (others.length > 0) callback(others, observer);
  };
  const observer = new MutationObserver(hear);
  observer.observe(element, options);
  // A page that moves an element has often just changed it: ending would forget what was not reported yet.
  observer.disconnect = () => {
    const missed = observer.takeRecords();
    MutationObserver.prototype.disconnect.call(observer);
    queueMicrotask(() => {
      if (element.isConnected) hear(missed);
    });
  };
  return observer;
};
