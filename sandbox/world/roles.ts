import type { Role } from './records';

// Groups of roles to which several domains are open.

/** Offer what the shop sells, and ask to be paid for it. */
export const SELLERS: Role[] = ['OWNER', 'ADMIN', 'MANAGER', 'OPERATIONS'];

/** Learn what the company offers the shop, such as credits. */
export const OFFER_READERS: Role[] = [...SELLERS, 'FINANCE'];

/** See what came in and what went to the bank. */
export const MONEY_READERS: Role[] = [...SELLERS, 'FINANCE', 'SUPPORT'];

/** Tell the company about the business, and see its bank account. */
export const DETAILS_EDITORS: Role[] = ['OWNER', 'ADMIN', 'MANAGER', 'FINANCE'];
