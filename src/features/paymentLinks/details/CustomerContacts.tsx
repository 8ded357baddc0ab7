/*
 * Shows the customer's phone number and email, each with a copy button if there is one to copy.
 */
import { useTranslation } from '#/i18n/i18n';
import { hapticVibrate } from '#/platform/device/haptics';
import { copyText } from '#/platform/otherApps/clipboard';
import { Section } from '#/shared/components/detailsView/Section';
import { LinkFact } from './LinkFact';
import type { PaymentLinkRecord } from './PaymentLinkRecord';
import { trackLinkDetails } from './trackLinkDetails';

/**
 * Returns the handler for one row, so that each row tracks its copies under its own name.
 */
function copyAs(objectName: string) {
  return (text: string) => {
    trackLinkDetails(objectName, 'Clicked');
    // The phone vibrates only once the text is copied. The empty second handler keeps a refused
    // copy from ending as an unhandled rejection.
    copyText(text).then(hapticVibrate, () => {});
  };
}

/** Where the link can be sent. */
export function CustomerContacts({ customer }: Pick<PaymentLinkRecord, 'customer'>) {
  const { t } = useTranslation();
  return (
    <>
      <Section.Header>{t('paymentLinkDetailsView.customerDetails')}</Section.Header>
      <Section.List>
        <LinkFact title={t('paymentLinkDetailsView.smsTo')} onCopy={copyAs('Copy Contact Number')}>
          {customer?.phone?.number}
        </LinkFact>
        <LinkFact title={t('paymentLinkDetailsView.emailTo')} onCopy={copyAs('Copy Contact Email')}>
          {customer?.email}
        </LinkFact>
      </Section.List>
    </>
  );
}
