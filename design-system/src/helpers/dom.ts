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

/** What an element says, also before it is laid out, with a blank between its parts. */
export const readableText = (element: Element) => {
  const texts = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
  let result = '';
  let parent: Node | null = null;
  for (let node = texts.nextNode(); node; node = texts.nextNode()) {
    result += node.parentNode === parent ? node.nodeValue : ` ${node.nodeValue}`;
    parent = node.parentNode;
  }
  return result.replace(/\s+/g, ' ').trim();
};
