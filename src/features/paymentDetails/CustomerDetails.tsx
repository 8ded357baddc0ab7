/*
 * Shows the customer's phone number and, if there is one, the email address, each with an icon
 * that copies it. A press is tracked first, then the text goes to the clipboard together with a
 * notice of what was copied.
 */
import type { Payment } from '#/graphql/Payment';
import { useTranslation } from '#/i18n/i18n';
import { Copy } from '#/quarl/icons/Copy';
import { Section } from '#/shared/components/detailsView/Section';
import { useCopyWithNotice } from '#/shared/components/useCopyWithNotice';
import { trackClick } from './trackClick';

export function CustomerDetails({ customer }: Pick<Payment, 'customer'>) {
  const { t } = useTranslation();
  const copy = useCopyWithNotice();
  const { number, countryCode } = customer?.phone ?? {};
  // Code '91' and number '9876512345' read '+91 - 9876512345', and that whole text is what gets
  // copied. A missing number shows 'NA' and has no copy icon.
  const prefix = countryCode ? `+${countryCode} - ` : '';

  const copyPhoneNumber = (phoneNumber: string) => {
    trackClick('Copy Contact Number');
    copy(phoneNumber, t('detailsView.customerPhoneDetailsCopiedTitle'));
  };
  const copyEmailAddress = (email: string) => {
    trackClick('Copy Contact Email');
    copy(email, t('detailsView.customerEmailDetailsCopiedTitle'));
  };

  return (
    <>
      <Section.Header>{t('detailsView.customerDetails')}</Section.Header>
      <Section.List>
        <Section.ListItem>
          <Section.ListItem.SubTitle icon={number ? Copy : undefined} onIconClick={copyPhoneNumber}>
            {`${prefix}${number || 'NA'}`}
          </Section.ListItem.SubTitle>
        </Section.ListItem>
        {customer?.email && (
          <Section.ListItem>
            <Section.ListItem.SubTitle icon={Copy} onIconClick={copyEmailAddress}>
              {customer.email}
            </Section.ListItem.SubTitle>
          </Section.ListItem>
        )}
      </Section.List>
    </>
  );
}
