import { appStore } from './appStore';

/** Who has asked for something: a user, on behalf of the merchant that they worked for. */
export type Asker = { userId?: string; merchantId?: string };

export function getAsker(): Asker {
  return { userId: appStore.getString('USER_ID'), merchantId: appStore.getString('MERCHANT_ID') };
}

/** Whether the same user works for the same merchant now. */
export function isHere({ userId, merchantId }: Asker) {
  const present = getAsker();
  return present.userId === userId && present.merchantId === merchantId;
}
