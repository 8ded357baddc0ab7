import type { InvoiceStatusEnum, PaymentLinkStatusEnum } from '#/graphql/generated/enums';

// Payment links were invoices once. Some merchants still see the old ids and statuses.

/** The link's id for what a merchant typed, be it an old id or a new one. */
export function transformInvoiceIdToPaymentLinkId(id: string) {
  return id.startsWith('plink') ? id : id.replace('inv', 'plink');
}

export function transformPaymentLinkIdByVersion({
  isPLV2Compat,
  id,
}: {
  /** Whether the merchant sees the old terms. */
  isPLV2Compat: boolean;
  id: string;
}) {
  return isPLV2Compat ? id.replace('plink', 'inv') : id;
}

export function transformPaymentLinkStatusByVersion({
  isPLV2Compat,
  status,
}: {
  isPLV2Compat: boolean;
  status: PaymentLinkStatusEnum;
}): PaymentLinkStatusEnum | InvoiceStatusEnum {
  return isPLV2Compat && status === 'CREATED' ? 'ISSUED' : status;
}
