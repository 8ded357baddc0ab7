import { appStore } from './appStore';

/** The user who made a request, and the merchant for whom it was made. */
export type Asker = { userId?: string; merchantId?: string };

export function getAsker(): Asker {
  return { userId: appStore.getString('USER_ID'), merchantId: appStore.getString('MERCHANT_ID') };
}

/** Whether the same user works for the same merchant now. */
export function isHere({ userId, merchantId }: Asker) {
  const present = getAsker();
  return present.userId === userId && present.merchantId === merchantId;
}

/** Whether the same merchant is served now, be it by a colleague. */
export const isSameMerchant = ({ merchantId }: Asker) => getAsker().merchantId === merchantId;
