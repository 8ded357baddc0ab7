/*
 * Lists the facts of a payment: its id with a copy button and its date in plain sight, then fees,
 * method, notes and description in a collapsible part. getPaymentSections decides from the payment
 * whether that part and the fees in it appear, which keeps those rules out of the markup. A
 * missing date or method drops its row.
 */
import { getDetailsDisplayDateFormat } from '#/core/formats/dates';
import type { Payment } from '#/graphql/Payment';
import { useTranslation } from '#/i18n/i18n';
import { Copy } from '#/quarl/icons/Copy';
import { NotesRow } from '#/shared/components/detailsView/NotesRow';
import { Section } from '#/shared/components/detailsView/Section';
import { useCopyWithNotice } from '#/shared/components/useCopyWithNotice';
import { FeeBreakup } from './FeeBreakup';
import { MethodRow } from './MethodRow';
import { getPaymentSections } from './paymentSections';
import { trackClick } from './trackClick';

export function PaymentSummary({ payment }: { payment: Payment }) {
  const { t } = useTranslation();
  const copy = useCopyWithNotice();
  // hasFees matters just inside the part that hasMethodAndNotes opens: without the latter no fees
  // are shown, whatever the former says.
  const { hasFees, hasMethodAndNotes } = getPaymentSections(payment);
  const { createdAt, method, notes, description } = payment;

  const copyPaymentId = (paymentID: string) => {
    // Sent before the copy is tried, so it counts presses and not successful copies.
    trackClick('Copy Payment ID ', { paymentID });
    copy(paymentID, t('detailsView.paymentIdCopiedTitle'));
  };

  // The description shows a dash for an empty text as well as for null, because it falls back with
  // || and not with ??.
  return (
    <Section.List>
      <Section.ListItem>
        <Section.ListItem.Title>{t('detailsView.paymentId')}</Section.ListItem.Title>
        <Section.ListItem.SubTitle icon={Copy} onIconClick={copyPaymentId}>
          {payment.id}
        </Section.ListItem.SubTitle>
      </Section.ListItem>
      {createdAt && (
        <Section.ListItem>
          <Section.ListItem.Title>{t('detailsView.createdOn')}</Section.ListItem.Title>
          <Section.ListItem.SubTitle>
            {getDetailsDisplayDateFormat(createdAt)}
          </Section.ListItem.SubTitle>
        </Section.ListItem>
      )}
      {hasMethodAndNotes && (
        <Section.ListAccordion
          title={t(
            hasFees
              ? 'detailsView.capturedPaymentCollapsibleTitle'
              : 'detailsView.authorizedAndFailedPaymentCollapsibleTitle',
          )}
        >
          {hasFees && <FeeBreakup amount={payment.amount} />}
          {method && <MethodRow method={method} />}
          <NotesRow notes={notes} />
          <Section.ListItem>
            <Section.ListItem.Title>{t('detailsView.description')}</Section.ListItem.Title>
            <Section.ListItem.SubTitle>{description || '-'}</Section.ListItem.SubTitle>
          </Section.ListItem>
        </Section.ListAccordion>
      )}
    </Section.List>
  );
}
