/*
 * Lays out the merchant's record as two lists of titled facts, first the business and then the
 * account, each with further facts folded into an accordion. It fetches nothing: the caller passes
 * the record, or undefined while there is none, and the text to show for gaps. Opening an
 * accordion is reported under one event name, and the property name tells which of the two it was.
 */
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { getAccountDisplayDateFormat } from '#/core/formats/dates';
import type { ResultOf } from '#/graphql/graphql';
import type { MERCHANT_DETAILS_QUERY } from '#/graphql/merchantDocuments';
import { useTranslation } from '#/i18n/i18n';
import { Section } from '#/shared/components/detailsView/Section';
import { AccountFact } from './AccountFact';
import { KycStatusLabels } from './kycStatusLabels';

/**
 * Derived from the query, so a field can only be read here once the query asks for it. The bank
 * account components take the type of their bank record from it too.
 */
export type MerchantDetails = NonNullable<ResultOf<typeof MERCHANT_DETAILS_QUERY>['merchantById']>;

interface MerchantFactsProps {
  merchant: MerchantDetails | undefined;
  /** Stands for what isn't known. */
  placeholder: string;
}

const track = createTracker(AppScreenNames.MY_ACCOUNT);

/**
 * A missing date gives an empty string instead of the placeholder, so that the `||` at the place
 * of use can fill it in as it does for the other facts.
 */
const formatDate = (instant: string | null | undefined) =>
  instant ? getAccountDisplayDateFormat(instant) : '';

/** What the merchant has told about the business and its contact person. */
export function MerchantFacts({ merchant, placeholder }: MerchantFactsProps) {
  const { t } = useTranslation();
  // The empty object keeps the destructuring from throwing when there is no merchant; all three
  // parts are then undefined and the optional chains below end in the placeholder.
  const { business, contactPerson, activation } = merchant ?? {};

  // The facts use `||` and not `??`, so an empty string counts as unknown as well. Of several
  // websites the first is shown, and an empty list gives the placeholder. The placeholder for the
  // KYC status depends on the status itself, not on its label.
  return (
    <>
      <Section.Header>{t('account.businessDetailsHeader')}</Section.Header>
      <Section.List>
        <AccountFact title={t('account.businessSite')}>
          {business?.websites?.[0]?.value || placeholder}
        </AccountFact>
        <AccountFact title={t('account.businessName')}>
          {business?.name?.value || placeholder}
        </AccountFact>
        <Section.ListAccordion
          title={t('account.businessDetailsMoreText')}
          onChange={(isBusinessDetailsExpanded) =>
            track('Details', 'Expanded', { isBusinessDetailsExpanded })
          }
        >
          <AccountFact title={t('account.businessType')}>
            {business?.type?.value || placeholder}
          </AccountFact>
          <AccountFact title={t('account.registrationDate')}>
            {formatDate(merchant?.createdAt) || placeholder}
          </AccountFact>
        </Section.ListAccordion>
      </Section.List>
      <Section.Header>{t('account.accountDetailsHeader')}</Section.Header>
      <Section.List>
        <AccountFact title={t('account.contactName')}>
          {contactPerson?.name?.value || placeholder}
        </AccountFact>
        <AccountFact title={t('account.contactEmail')}>
          {contactPerson?.email?.value || placeholder}
        </AccountFact>
        <AccountFact title={t('account.contactNumber')}>
          {contactPerson?.phone?.value?.number || placeholder}
        </AccountFact>
        <Section.ListAccordion
          title={t('account.accountDetailsMoreText')}
          onChange={(isAccountDetailsExpanded) =>
            track('Details', 'Expanded', { isAccountDetailsExpanded })
          }
        >
          <AccountFact title={t('account.displayName')}>
            {merchant?.name?.display || placeholder}
          </AccountFact>
          <AccountFact title={t('account.accountActivatedOn')}>
            {formatDate(activation?.paymentsActivatedAt) || placeholder}
          </AccountFact>
          <AccountFact title={t('account.kycStatus')}>
            {activation?.status ? (KycStatusLabels[activation.status] ?? '') : placeholder}
          </AccountFact>
        </Section.ListAccordion>
      </Section.List>
    </>
  );
}
