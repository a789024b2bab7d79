/** What the translator put in the place of a text. */
const standIns = new WeakMap<Node, Node>();

const noteStandIns = (changes: MutationRecord[]) => {
  for (const { removedNodes, addedNodes, previousSibling, nextSibling } of changes) {
    const standIn = [...addedNodes, previousSibling, nextSibling].find((node) => node?.nodeName === 'FONT');
    if (standIn) for (const node of removedNodes) standIns.set(node, standIn);
  }
};

/** The child of the parent in which the node lies now. */
const findHolder = (parent: Node, node: Node | undefined) => {
  let holder: Node | null | undefined = node;
  while (holder && holder.parentNode !== parent) holder = holder.parentNode;
  return holder;
};

const findChild = (parent: Node, node: Node) =>
  findHolder(parent, node) ?? findHolder(parent, standIns.get(node)) ?? null;

let isTolerant = false;

/** React goes on writing to the texts that it put there: a new one returns, to be translated afresh. */
const bringBackChangedTexts = () => {
  const nodeValue = Object.getOwnPropertyDescriptor(Node.prototype, 'nodeValue')!;
  Object.defineProperty(Node.prototype, 'nodeValue', {
    ...nodeValue,
    set(this: ChildNode, value: string | null) {
      nodeValue.set!.call(this, value);
      const standIn = this.parentNode ? undefined : standIns.get(this);
      standIn?.parentNode?.replaceChild(this, standIn);
    },
  });
};

/**
 * The page translator wraps or replaces texts that React put there. React would fail on the first of them
 * that it removes or puts something before, and take the whole screen with it.
 */
export const tolerateMovedNodes = () => {
  if (isTolerant) return;
  isTolerant = true;
  new MutationObserver(noteStandIns).observe(document.body, { childList: true, subtree: true });
  bringBackChangedTexts();
  const { removeChild, insertBefore } = Node.prototype;

  Node.prototype.removeChild = function <Child extends Node>(this: Node, child: Child) {
    const present = findChild(this, child);
    if (present) removeChild.call(this, present);
    return child;
  };
  Node.prototype.insertBefore = function <Child extends Node>(this: Node, node: Child, before: Node | null) {
    return insertBefore.call(this, node, before && findChild(this, before)) as Child;
  };
};
