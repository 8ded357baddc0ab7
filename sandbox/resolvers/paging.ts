export type Position = { offset: number; limit: number };

/** The part of a list that a request asks for, with what lists tell about their position. */
export function takePage<Item>(items: Item[], { offset, limit }: Position) {
  return { page: items.slice(offset, offset + limit), offset, limit, total: items.length };
}
