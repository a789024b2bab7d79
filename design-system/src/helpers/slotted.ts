const isContent = (node: Node) =>
  node.nodeType !== Node.TEXT_NODE || (node.textContent ?? '').replace(/[\n\r\t]/g, '') !== '';

const isSlot = (node: Node): node is HTMLSlotElement => node instanceof HTMLSlotElement;

const countsAsFilled = (element: Element): boolean =>
  isSlot(element) ? element.assignedElements().some(countsAsFilled) : true;

/** Whether the page put something into a slot of the host; without a name, anything at all. */
export const hasSlot = (host: Element, name?: string): boolean =>
  name
    ? Array.from(host.children).some((child) => child.getAttribute('slot') === name && countsAsFilled(child))
    : Array.from(host.childNodes).some(isContent);

/** Whether the page put something into the host outside its named slots; known before the host is drawn. */
export const hasUnnamedContent = (host: Element): boolean =>
  Array.from(host.childNodes).some((node) => isContent(node) && !(node instanceof Element && node.slot));

/** What is shown in a slot, also when it was handed on through the slots of outer elements. */
export const getSlottedNodes = (slot: HTMLSlotElement): Node[] =>
  slot
    .assignedNodes()
    .filter(isContent)
    .flatMap((node) => (isSlot(node) ? getSlottedNodes(node) : [node]));

export const isInSlot = (node: Node, host: Element, name?: string): boolean => {
  if (!name) return node.parentNode === host;
  const first = Array.from(host.children).find((child) => child.getAttribute('slot') === name);
  return first !== undefined && (first === node || (isSlot(first) && first.assignedNodes().includes(node)));
};
