// Stands in for graphql: the app only reads, changes and prints documents.
import { type ASTNode, type ASTVisitor, BREAK } from '@0no-co/graphql.web';

export * from '@0no-co/graphql.web';

type Key = string | number;
type Place = ASTNode | readonly ASTNode[];
type Visit = (
  node: ASTNode,
  key: Key | undefined,
  parent: Place | undefined,
  path: readonly Key[],
  ancestors: readonly Place[],
) => unknown;
type Visits = { enter?: Visit; leave?: Visit };

function isNode(value: object): value is ASTNode {
  return 'kind' in value;
}

/** Which kinds of nodes a document has, as the first whole walk through it has found. */
const knownKinds = new WeakMap<ASTNode, Set<string>>();

/**
 * Copies only what it changes, and looks for nothing that a document doesn't have. The start
 * walks through each of its documents a dozen times, and hardly ever changes one.
 */
export function visit<Node extends ASTNode>(root: Node, visitor: ASTVisitor): Node {
  const visitors = visitor as Visits & Record<string, Visit | Visits | undefined>;
  const sought = Object.keys(visitor);
  const known = knownKinds.get(root);
  if (known && !sought.some((kind) => known.has(kind) || kind === 'enter' || kind === 'leave')) {
    return root;
  }

  // Every other node is a name, and next to nobody looks for those.
  const skipsNames = !sought.some((kind) => ['Name', 'enter', 'leave'].includes(kind));
  const kinds = new Set(['Name']);
  const path: Key[] = [];
  const ancestors: Place[] = [];
  let isOver = false;
  let isWhole = true;

  function walk(node: ASTNode, key?: Key, parent?: Place): unknown {
    kinds.add(node.kind);
    const visits = visitors[node.kind] ?? visitors;
    const { enter, leave } = typeof visits === 'function' ? { enter: visits } : visits;

    const entered = enter?.(node, key, parent, path, ancestors);
    if (entered !== undefined) {
      if (entered === null) return null;
      if (entered === BREAK) isOver = true;
      if (entered === false) isWhole = false;
      if (entered === false || isOver) return node;
    }

    if (parent) ancestors.push(parent);
    const walked = walkInside((entered ?? node) as ASTNode);
    if (parent) ancestors.pop();
    if (isOver) return node;

    const left = leave?.(walked, key, parent, path, ancestors);
    if (left === undefined) return walked;
    if (left === BREAK) isOver = true;
    return left;
  }

  function walkInside(node: ASTNode) {
    let result = node;
    for (const name in node) {
      const part: unknown = node[name as keyof ASTNode];
      if (typeof part !== 'object' || part === null || (skipsNames && name === 'name')) continue;
      path.push(name);
      let walked: unknown = part;
      if (Array.isArray(part)) walked = walkList(part, node);
      else if (isNode(part)) walked = walk(part, name, node);
      path.pop();
      if (isOver) return node;
      if (walked !== part) result = { ...result, [name]: walked };
    }
    return result;
  }

  function walkList(list: readonly ASTNode[], parent: ASTNode) {
    let result: unknown[] | undefined;
    ancestors.push(parent);
    for (let index = 0; index < list.length && !isOver; index += 1) {
      const node = list[index] as ASTNode;
      path.push(index);
      const walked = walk(node, index, list);
      path.pop();
      if (walked !== node) result ??= list.slice(0, index);
      if (walked !== null) result?.push(walked);
    }
    ancestors.pop();
    return result ?? list;
  }

  const walked = walk(root);
  if (walked === root && isWhole && !isOver) knownKinds.set(root, kinds);
  return isOver ? root : (walked as Node);
}
