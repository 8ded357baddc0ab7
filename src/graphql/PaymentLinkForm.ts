import type { CurrencyCodeEnum } from '#/graphql/generated/enums';

/** What a merchant fills in to ask for a payment. */
export interface PaymentLinkForm {
  /** As typed, in the currency's main unit. */
  amount: { value: string; currency: { code: CurrencyCodeEnum } };
  description: string;
  isPartiallyPayable: boolean;
  /**
   * Undefined if the merchant uses no reference; empty if its field is open but not filled in yet.
   */
  referenceId?: string;
  /** A day such as "2027-01-31", at whose end the link expires. */
  expireBy?: string | null;
  notes: { id: string; title: string; description: string }[];
  customer?: { phone?: { number: string }; email?: string };
}
