/** The lists that share their placeholder, first-use card and error state. */
export type TransactionListType = 'payments' | 'refunds' | 'failedPayments';
