/** Under which key each kind of list keeps its last searches. */
export const storageKey = {
  payments: 'payments-recent-search',
  paymentLinks: 'payment-links-recent-search',
  settlements: 'settlements-recent-search',
  refunds: 'refund-search',
} as const;

export type RecentSearchKey = (typeof storageKey)[keyof typeof storageKey];
