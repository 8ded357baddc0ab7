/*
 * Lists a payment's refunds in two layouts: a plain list for a payment given back in full, and a
 * total followed by a collapsible list for one given back in part. Neither layout checks which
 * case applies, so the caller must choose. Both leave the display and the opening of a refund to
 * RefundRow, keyed by the refund's id.
 */
import { toAmount } from '#/core/formats/money';
import type { Payment } from '#/graphql/Payment';
import { useTranslation } from '#/i18n/i18n';
import { Amount } from '#/quarl/old/Amount';
import { Section } from '#/shared/components/detailsView/Section';
import { RefundRow } from './RefundRow';
import { getTotalRefundedAmount } from './refund/refundRules';

/** The refunds that together gave a payment back. */
export function WholeRefund({ payment }: { payment: Payment }) {
  const { t } = useTranslation();
  return (
    <>
      <Section.Header>{t('detailsView.refundId')}</Section.Header>
      <Section.List>
        {payment.refunds.map((refund) => (
          <RefundRow key={refund.id} refund={refund} payment={payment} />
        ))}
      </Section.List>
    </>
  );
}

/** How much of a payment was given back so far, and in which refunds. */
export function PartialRefunds({ payment }: { payment: Payment }) {
  const { t } = useTranslation();
  // The total is labelled with the currency of the charge, not with that of the refunds.
  const { refunds, amount } = payment;
  // Two refunds give a title of 2 with the plural text, one refund gives 1 with the singular.
  const kind = refunds.length > 1 ? 'detailsView.partialRefunds' : 'detailsView.partialRefund';
  return (
    <>
      <Section.Header>{t('detailsView.refundDetails')}</Section.Header>
      <Section.List>
        <Section.ListItem>
          <Section.ListItem.Title>{t('detailsView.refundedAmount')}</Section.ListItem.Title>
          <Amount
            amount={toAmount(getTotalRefundedAmount(refunds))}
            currency={amount.charged.currency.code}
          />
        </Section.ListItem>
        <Section.ListAccordion title={`${refunds.length} ${t(kind)}`}>
          {refunds.map((refund) => (
            <RefundRow key={refund.id} refund={refund} payment={payment} />
          ))}
        </Section.ListAccordion>
      </Section.List>
    </>
  );
}
