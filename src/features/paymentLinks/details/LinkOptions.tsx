/*
 * Shows the expiry date of a link and, in an accordion, whether partial payments and automatic
 * reminders are on. It only reads the link and changes none of these settings. Opening or closing
 * the accordion is tracked.
 */
import { getFullDisplayDateFormat } from '#/core/formats/dates';
import { useTranslation } from '#/i18n/i18n';
import { Section } from '#/shared/components/detailsView/Section';
import { LinkFact } from './LinkFact';
import type { PaymentLinkRecord } from './PaymentLinkRecord';
import { trackLinkDetails } from './trackLinkDetails';

/** Until when and in which ways the customer can pay. */
export function LinkOptions({ link }: { link: PaymentLinkRecord }) {
  const { t } = useTranslation();
  // A link without an expiry gets a row that says so in words, rather than the "--" that
  // `LinkFact` shows for a missing value. `reminder` may be missing as a whole.
  const { dates, isPartiallyPayable, reminder } = link;

  // The event is named "Expanded" for closing, too; `isExpanded` tells the two apart.
  const handleAccordion = (isExpanded: boolean) =>
    trackLinkDetails('Partial Payment And Auto Reminders', 'Expanded', {
      itemName: 'Partial Payment and Auto Reminders',
      isExpanded,
    });

  // Null and undefined count as disabled, so a link without reminder data reads the same as one
  // with reminders turned off.
  const getState = (isEnabled?: boolean | null) =>
    t(isEnabled ? 'paymentLinkDetailsView.enabled' : 'paymentLinkDetailsView.disabled');

  return (
    <>
      <Section.Header>{t('paymentLinkDetailsView.linkOptions')}</Section.Header>
      <Section.List>
        {dates.expireBy ? (
          <LinkFact title={t('paymentLinkDetailsView.expiryDate')}>
            {getFullDisplayDateFormat(dates.expireBy)}
          </LinkFact>
        ) : (
          <Section.ListItem>
            <Section.ListItem.Title>
              {t('paymentLinkDetailsView.expiryDate')}
            </Section.ListItem.Title>
            <Section.ListItem.Content>
              {t('paymentLinkDetailsView.notSet')}
            </Section.ListItem.Content>
          </Section.ListItem>
        )}
        <Section.ListAccordion
          title={t('paymentLinkDetailsView.autoRemindersAccordionTitle')}
          onChange={handleAccordion}
        >
          <LinkFact title={t('paymentLinkDetailsView.partialPayments')}>
            {getState(isPartiallyPayable)}
          </LinkFact>
          <LinkFact title={t('paymentLinkDetailsView.autoReminders')}>
            {getState(reminder?.isEnabled)}
          </LinkFact>
        </Section.ListAccordion>
      </Section.List>
    </>
  );
}
