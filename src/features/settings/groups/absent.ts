/** Stands in a card for what the merchant hasn't told, or what didn't load. */
export const ABSENT = '--';
