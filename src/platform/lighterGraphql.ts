// Stands in for graphql: the app only reads, changes and prints documents.
import { type ASTNode, type ASTVisitor, visit as visitNodes } from '@0no-co/graphql.web';

export * from '@0no-co/graphql.web';

const passBy = () => {};

/** The package takes a visitor that waits for a node's end for one that begins with the node. */
export function visit<Node extends ASTNode>(root: Node, visitor: ASTVisitor): Node {
  const visitors = Object.entries(visitor).map(([kind, visits]) => [
    kind,
    typeof visits === 'object' ? { enter: passBy, ...visits } : visits,
  ]);
  return visitNodes(root, Object.fromEntries(visitors) as ASTVisitor);
}
