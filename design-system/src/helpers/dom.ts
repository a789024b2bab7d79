/** A text by which elements inside one root sort in document order. */
export const getElementIndexPath = (root: Element, element: Element): string => {
  let path = '';
  let current = element;
  while (current !== root && current.parentElement) {
    const parent: Element = current.parentElement;
    path = String(Array.from(parent.children).indexOf(current)).padStart(3, '0') + path;
    current = parent;
  }
  return path;
};

const hasContentSibling = (node: Node, direction: 'previousSibling' | 'nextSibling') => {
  for (let sibling = node[direction]; sibling; sibling = sibling[direction]) {
    if (sibling.nodeType === Node.ELEMENT_NODE) return true;
    if (sibling.nodeType === Node.TEXT_NODE && sibling.textContent?.trim()) return true;
  }
  return false;
};

export const hasPreviousContentSibling = (node: Node) => hasContentSibling(node, 'previousSibling');
export const hasNextContentSibling = (node: Node) => hasContentSibling(node, 'nextSibling');
