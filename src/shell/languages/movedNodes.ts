/** The child of the parent in which the node lies now. */
const findHolder = (parent: Node, node: Node) => {
  let holder: Node | null = node;
  while (holder && holder.parentNode !== parent) holder = holder.parentNode;
  return holder;
};

let isTolerant = false;

/**
 * The page translator wraps or replaces texts that React put there. React would fail on the first of them
 * that it removes or puts something before, and take the whole screen with it.
 */
export const tolerateMovedNodes = () => {
  if (isTolerant) return;
  isTolerant = true;
  const { removeChild, insertBefore } = Node.prototype;

  Node.prototype.removeChild = function <Child extends Node>(this: Node, child: Child) {
    const holder = findHolder(this, child);
    if (holder) removeChild.call(this, holder);
    return child;
  };
  Node.prototype.insertBefore = function <Child extends Node>(this: Node, node: Child, before: Node | null) {
    return insertBefore.call(this, node, before && findHolder(this, before)) as Child;
  };
};
