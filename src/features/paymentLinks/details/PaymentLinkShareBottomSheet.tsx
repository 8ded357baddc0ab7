/*
 * Offers two ways to pass a link on: a resend to the customer by SMS and email, and the share
 * dialog for other apps. A resend goes through useWork to notifyCustomer, which tells the media
 * that succeeded. Those are kept in state, so after a partial failure the button offers just what
 * is left. Both ways close the sheet through the owner, and presses and results are reported to
 * analytics.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { useSheetView } from '#/core/analytics/useSheetView';
import { getCurrencyInfoByCode } from '#/core/country/currencies';
import { toAmount } from '#/core/formats/money';
import { useSharePaymentLink } from '#/features/paymentLinks/useSharePaymentLink';
import type { PaymentLinkNotifyMedium } from '#/graphql/generated/enums';
import { useTranslation } from '#/i18n/i18n';
import { BottomSheet, BottomSheetBody, BottomSheetHeader } from '#/quarl/BottomSheet';
import { Box } from '#/quarl/Box';
import { Button } from '#/quarl/Button';
import { Failure } from '#/quarl/icons/Failure';
import { ShareIcon } from '#/quarl/icons/Share';
import { Success } from '#/quarl/icons/Success';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { useWork } from '#/shared/requests/useWork';
import { testId } from '#/shared/theme/testIds';
import { notifyCustomer } from './notifyCustomer';
import type { PaymentLinkRecord } from './PaymentLinkRecord';
import { getPrimaryButtonDetails } from './resendButton';

const SHEET = AppBottomSheetNames.PAYMENT_LINK_SHARE_BOTTOMSHEET;

interface PaymentLinkShareBottomSheetProps {
  visible: boolean;
  /**
   * Called on a dismissal, after a resend whether it worked or not, and before sharing. The sheet
   * doesn't hide itself: the owner has to turn `visible` to false.
   */
  onClose: () => void;
  paymentLinkDetails: PaymentLinkRecord;
}

function track(objectName: string, actionName: string, properties: Record<string, unknown>) {
  AnalyticsTracker.track({ objectName, actionName, screen: SHEET, properties });
}

/** Sends a link to its customer again, or hands it to another app. */
export function PaymentLinkShareBottomSheet({
  visible,
  onClose,
  paymentLinkDetails: { id, url, description, amount, customer },
}: PaymentLinkShareBottomSheetProps) {
  const { t } = useTranslation();
  const client = useApolloClient();
  const { show } = useSnackbar();
  const { share, isSharing } = useSharePaymentLink();
  const contacts = { phone: Boolean(customer?.phone?.number), email: Boolean(customer?.email) };
  /** By these the link has gone out, while the rest of the same press failed. */
  const [reached, setReached] = useState<readonly PaymentLinkNotifyMedium[]>([]);
  // `contacts` says what the customer has, these two what is still to be tried. If both exist and
  // the SMS arrived but the email failed, `phone` is false, `email` is true, and the button offers
  // the email alone.
  const phone = contacts.phone && !reached.includes('SMS');
  const email = contacts.email && !reached.includes('EMAIL');
  const resendButton = getPrimaryButtonDetails({ phone, email, translate: t });
  const title = t('paymentLinkDetailsView.shareOptions');
  const shareLabel = t('paymentLinkDetailsView.shareViaOtherApps');

  useSheetView({ isVisible: visible, screen: SHEET, title });

  const notify = async (media: readonly PaymentLinkNotifyMedium[]) => {
    const notification = await notifyCustomer(client, id, media);
    // Noted even when the whole counts as failed, or the next press would send the same message
    // twice.
    setReached([...reached, ...notification.reached]);
    return notification.outcome;
  };
  const resend = useWork(notify, {
    subject: () => resendButton.text,
    // A single failed medium makes the whole a failure here. The event carries the customer's
    // contacts, not the media of this press.
    onEnd: ({ end }) =>
      track('Notification', 'Sent', {
        status: end === 'DONE' ? 'success' : 'failure',
        ...contacts,
        paymentLinkId: id,
      }),
    onSuccess() {
      // Everything has arrived, so the next resend starts over with all contacts. If the list were
      // kept, no medium would be left and the button would vanish.
      setReached([]);
      onClose();
      show({ variant: 'positive', icon: Success, title: t('paymentLinkDetailsView.linkSent') });
    },
    onFailure({ end, message }) {
      onClose();
      // An unknown end may still have reached the customer, so the outcome's own message, which
      // begins with the medium, replaces the plain failure.
      const title = end === 'UNKNOWN' ? message : t('paymentLinkDetailsView.linkNotSent');
      show({ variant: 'negative', icon: Failure, title });
    },
  });

  // The button is rendered only with a medium left, so past the first branch exactly one of the
  // two is true, and no phone means email. The option names are fixed English, unlike the
  // translated label in the other event.
  const handleResend = () => {
    if (phone && email) {
      const selectedOption = 'Resend Via Email & SMS';
      track('Share Options', 'Clicked', { ...contacts, selectedOption });
      track('Bottom Sheet CTA', 'Clicked', { ctaLabel: resendButton.text });
      resend.start(['SMS', 'EMAIL']);
      return;
    }
    const selectedOption = phone ? 'Resend Via SMS' : 'Resend Via Email';
    track('Share Options', 'Clicked', { ...contacts, selectedOption });
    resend.start([phone ? 'SMS' : 'EMAIL']);
  };

  // Closes the sheet without waiting for the share to end. The amount goes out as a plain number
  // in text form, such as 1499, with the symbol beside it; a currency code without an entry gives
  // no symbol.
  const handleShare = () => {
    track('Bottom Sheet CTA', 'Clicked', { ctaLabel: shareLabel });
    track('Share Options', 'Clicked', { selectedOption: 'Share via other apps' });
    onClose();
    const { value, currency } = amount.generated;
    share({
      url,
      description,
      amount: String(toAmount(value)),
      currencySymbol: getCurrencyInfoByCode(currency.code)?.symbol,
    });
  };

  // Without a contact to resend to, sharing is the one button left.
  return (
    <BottomSheet isOpen={visible} onDismiss={onClose}>
      <BottomSheetHeader title={title} />
      <BottomSheetBody>
        <Box gap="spacing.4" padding={['spacing.4', 'spacing.7']}>
          {(phone || email) && (
            <Button
              size="large"
              icon={resendButton.icon}
              isFullWidth
              isLoading={resend.isUnderWay}
              onClick={handleResend}
              testID={testId('pl-details-resend-sms-mail-btn')}
            >
              {resendButton.text}
            </Button>
          )}
          <Button
            variant="secondary"
            size="large"
            icon={ShareIcon}
            isFullWidth
            isDisabled={isSharing}
            onClick={handleShare}
            testID={testId('pl-details-share-via-apps-btn')}
          >
            {shareLabel}
          </Button>
        </Box>
      </BottomSheetBody>
    </BottomSheet>
  );
}
