/**
 * Repairs what the cleaner of markup asks of a page, where happy-dom has it wrong: without this it takes
 * words out and leaves scripts in.
 */

const NAMES: Record<number, string> = {
  [Node.TEXT_NODE]: "#text",
  [Node.COMMENT_NODE]: "#comment",
  [Node.DOCUMENT_NODE]: "#document",
  [Node.DOCUMENT_FRAGMENT_NODE]: "#document-fragment",
};

/** In happy-dom only the subclasses know it. */
Object.defineProperty(Node.prototype, "nodeName", {
  get(this: Partial<Element>) {
    return this.tagName ?? NAMES[this.nodeType ?? 0];
  },
});

/** In happy-dom the walk ends at the first node that is taken out. */
document.createNodeIterator = (root: Node) => {
  const path: Node[] = [];
  const nextNode = () => {
    // Behind a node that is gone, the walk goes on from the one before it.
    while (path.length > 0 && !root.contains(path.at(-1) as Node)) path.pop();
    const last = path.at(-1);
    const next = last ? follow(last, root) : root;
    if (next) path.push(next);
    return next;
  };
  return { nextNode } as NodeIterator;
};

function follow(node: Node, root: Node): Node | null {
  let place: Node | null = node;
  if (place.firstChild) return place.firstChild;
  while (place && place !== root && !place.nextSibling) place = place.parentNode;
  return place === root ? null : (place?.nextSibling ?? null);
}
