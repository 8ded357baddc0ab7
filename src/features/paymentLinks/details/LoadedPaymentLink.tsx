/*
 * Lays out the details of a payment link that has been loaded, and handles what the merchant can
 * do with it. The sections only read the link; the footer and the cancel button report presses to
 * the handlers here, which track them and then navigate or open a dialog or sheet. Cancelling
 * takes two steps: the button opens the question, and only a yes calls `onCancel`. The buttons
 * depend on the link's status, so they follow when the caller passes a newer link.
 */
import { useState } from 'react';
import { getFullDisplayDateFormat } from '#/core/formats/dates';
import { toAmount } from '#/core/formats/money';
import { FeatureGate } from '#/core/gates/FeatureGate';
import { transformPaymentLinkStatusByVersion } from '#/features/paymentLinks/invoiceTerms';
import { usePaymentLinkFlags } from '#/features/paymentLinks/usePaymentLinkFlags';
import { useTranslation } from '#/i18n/i18n';
import { Amount } from '#/quarl/old/Amount';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { DetailsViewContainer } from '#/shared/components/detailsView/DetailsViewContainer';
import { Section } from '#/shared/components/detailsView/Section';
import { testId } from '#/shared/theme/testIds';
import { CancelLinkModal } from './CancelLinkModal';
import { CustomerContacts } from './CustomerContacts';
import { duplicateLink } from './duplicateLink';
import { LinkFact } from './LinkFact';
import { LinkFooter } from './LinkFooter';
import { LinkOptions } from './LinkOptions';
import { LinkPayments } from './LinkPayments';
import { LinkSummary } from './LinkSummary';
import type { PaymentLinkRecord } from './PaymentLinkRecord';
import { PaymentLinkShareBottomSheet } from './PaymentLinkShareBottomSheet';
import { trackLinkClick, trackLinkDetails } from './trackLinkDetails';

/**
 * The link has to be there already. Loading it and carrying out the cancellation are left to the
 * caller.
 */
interface LoadedPaymentLinkProps {
  link: PaymentLinkRecord;
  onCancel: () => void;
}

export function LoadedPaymentLink({ link, onCancel }: LoadedPaymentLinkProps) {
  const { t } = useTranslation();
  const { goBack, navigate } = useAppNavigation();
  const { isPLV2Compat } = usePaymentLinkFlags();
  // The dialog and the sheet are rendered all the time and shown by these two flags, which start
  // as false.
  const [isCancelModalVisible, setIsCancelModalVisible] = useState(false);
  const [isShareSheetVisible, setIsShareSheetVisible] = useState(false);
  // Conditions use this raw status, and only the label at the top goes through the version
  // transform. CREATED allows cancelling and sharing. PARTIALLY_PAID allows only sharing, as some
  // money has come in already. In any other state, neither is offered, while duplicating doesn't
  // depend on the status.
  const { id, status, amount, dates, user } = link;

  // Tracked before leaving, together with the status the merchant saw the link in.
  const handleBack = () => {
    trackLinkDetails('Back', 'Clicked', { paymentLinkId: id, status });
    goBack();
  };

  // Only opens the question. Nothing is cancelled until the dialog is confirmed.
  const handleCancel = () => {
    trackLinkClick('Cancel Link', link);
    setIsCancelModalVisible(true);
  };

  // Both answers come through here, so the dialog can't close on an answer without an event that
  // tells which one it was. The texts in the type are sent as they are, so changing one changes
  // the analytics data.
  const closeCancelModal = (action: 'Yes, Cancel' | 'No, Dont') => {
    trackLinkDetails('Cancel Link Confirmation Modal', 'Clicked', { action, paymentLinkId: id });
    setIsCancelModalVisible(false);
  };

  const handleDuplicate = () => {
    trackLinkClick('Duplicate Link', link);
    // Opens the creation screen with the details of this link filled in. The link itself stays as
    // it is, and no new one exists until that form is sent.
    navigate(RouteNames.PAYMENT_LINK_CREATE, { paymentLinkDetails: duplicateLink(link) });
  };

  // The sheet gets the whole link. Its own `onClose` is what sets the flag back to false.
  const handleShare = () => {
    trackLinkClick('Share Link', link);
    setIsShareSheetVisible(true);
  };

  return (
    <>
      <DetailsViewContainer
        title={t('paymentLinkDetailsView.linkAmount')}
        amount={amount.generated}
        status={transformPaymentLinkStatusByVersion({ isPLV2Compat, status })}
        onBackClick={handleBack}
      >
        <Section>
          {link.isPartiallyPayable && (
            <Section.List>
              <Section.ListItem>
                <Section.ListItem.Title>
                  {t('paymentLinkDetailsView.amountPaid')}
                </Section.ListItem.Title>
                <Amount
                  amount={toAmount(amount.paid?.value ?? 0)}
                  currency={amount.generated.currency.code}
                />
              </Section.ListItem>
            </Section.List>
          )}
          <LinkSummary link={link} />
          <CustomerContacts customer={link.customer} />
          <LinkOptions link={link} />
          <LinkPayments link={link} />
          <Section.Header>{t('paymentLinkDetailsView.otherDetails')}</Section.Header>
          <Section.List>
            <LinkFact title={t('paymentLinkDetailsView.createdOn')}>
              {getFullDisplayDateFormat(dates.createdAt)}
            </LinkFact>
            <Section.ListItem>
              <Section.ListItem.Title>
                {t('paymentLinkDetailsView.createdBy')}
              </Section.ListItem.Title>
              {user?.name && <Section.ListItem.SubTitle>{user.name}</Section.ListItem.SubTitle>}
              <Section.ListItem.Content>{user?.email}</Section.ListItem.Content>
            </Section.ListItem>
          </Section.List>
          {status === 'CREATED' && (
            <FeatureGate feature="paymentLink.cancelPaymentLink">
              <View margin={[2, 0, 0]}>
                <Button
                  variant="secondary"
                  size="large"
                  block
                  onClick={handleCancel}
                  testID={testId('pl-details-cancel-btn')}
                >
                  {t('paymentLinkDetailsView.cancelLinkButtonText')}
                </Button>
              </View>
            </FeatureGate>
          )}
        </Section>
      </DetailsViewContainer>
      <LinkFooter
        isPayable={status === 'CREATED' || status === 'PARTIALLY_PAID'}
        onDuplicate={handleDuplicate}
        onShare={handleShare}
      />
      <CancelLinkModal
        visible={isCancelModalVisible}
        onConfirm={() => {
          // The dialog is closed before the caller starts to cancel, so it doesn't stay open over
          // the request and can't be confirmed a second time meanwhile.
          closeCancelModal('Yes, Cancel');
          onCancel();
        }}
        onDismiss={() => closeCancelModal('No, Dont')}
      />
      <PaymentLinkShareBottomSheet
        visible={isShareSheetVisible}
        onClose={() => setIsShareSheetVisible(false)}
        paymentLinkDetails={link}
      />
    </>
  );
}
