/*
 * Offers the coupon in a dialog with two answers: one leads to creating a payment link, the other
 * only puts the dialog away. The view is logged and `onOpen` called when usePopUp opens it, before
 * any answer is given. Either answer sets the same local flag, which withdraws the dialog.
 */
import { useState } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useModalEvents } from '#/core/analytics/useModalEvents';
import { constructTranslatedSentence } from '#/core/formats/text';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteValue } from '#/core/remoteConfig/useRemoteValue';
import { useTranslation } from '#/i18n/i18n';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { QuestionDialog } from '#/shared/components/sheets/QuestionDialog';
import { usePopUp } from '#/shared/components/sheets/usePopUp';

const popUpLabel = 'Free Credits-Coupon Pop up';

/** `onOpen` runs as the coupon is offered, whatever the merchant then does. */
type TransactionPromptModalProps = { onOpen: () => void };

/** Offers credits for the first payments. */
export function TransactionPromptModal({ onOpen }: TransactionPromptModalProps) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { trackModalViewed, trackModalClosed, trackModalClicked } = useModalEvents(
    AppScreenNames.HOME,
  );
  // Can change while the dialog is open, as when the remote configuration arrives late; the
  // heading then follows it.
  const amount = useRemoteValue(RemoteConfigKeys.COUPON_CODE_POPUP_AMOUNT_RUPEES);
  // The same setting caps how often getDueOffers lets the coupon come up, so the number in the
  // heading and that cap change together.
  const days = useRemoteValue(RemoteConfigKeys.COUPON_CODE_POPUP_MAX_TIMES_TO_SHOW);
  const [isAnswered, setIsAnswered] = useState(false);
  const isOpen = usePopUp(!isAnswered, () => {
    trackModalViewed({ popUpLabel });
    onOpen();
  });

  const handleAcceptPayments = () => {
    trackModalClicked({ popUpLabel, ctaLabel: 'Accept Payments' });
    setIsAnswered(true);
    navigate(RouteNames.PAYMENT_LINK_CREATE);
  };

  // Ends the offer for this mount only. The count sent at opening decides whether it comes again.
  const handleNotNow = () => {
    trackModalClosed({ popUpLabel });
    setIsAnswered(true);
  };

  return (
    <QuestionDialog
      visible={isOpen}
      picture="coupon"
      question={constructTranslatedSentence(t('couponCode.firstTransactionPopUpHeading'), [
        amount,
        days,
      ])}
      explanation={t('couponCode.firstTransactionPopUpBody')}
      mainAnswer={{ label: t('couponCode.acceptPayments'), onClick: handleAcceptPayments }}
      otherAnswer={{ label: t('couponCode.notNow'), onClick: handleNotNow }}
    />
  );
}
