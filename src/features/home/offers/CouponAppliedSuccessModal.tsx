/*
 * Shows a pop-up saying that credits have arrived, with one button that ends it. usePopUp is told
 * whether the dialog still wants to be open; its callback logs the view and calls `onOpen`,
 * through which the parent records that the merchant knows. The button logs the close and sets the
 * local answer, which withdraws the wish to be open.
 */
import { useState } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useModalEvents } from '#/core/analytics/useModalEvents';
import { constructTranslatedSentence } from '#/core/formats/text';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteValue } from '#/core/remoteConfig/useRemoteValue';
import { useTranslation } from '#/i18n/i18n';
import { QuestionDialog } from '#/shared/components/sheets/QuestionDialog';
import { usePopUp } from '#/shared/components/sheets/usePopUp';

const popUpLabel = 'Apply Coupon Success Pop up';

type CouponAppliedSuccessModalProps = { onOpen: () => void };

/** Tells that the credits for the first payments have come. */
export function CouponAppliedSuccessModal({ onOpen }: CouponAppliedSuccessModalProps) {
  const { t } = useTranslation();
  const { trackModalViewed, trackModalClosed } = useModalEvents(AppScreenNames.HOME);
  const amount = useRemoteValue(RemoteConfigKeys.COUPON_CODE_POPUP_AMOUNT_RUPEES);
  // Lasts only while the component is mounted. Keeping the pop-up away on later visits is up to
  // what `onOpen` records.
  const [isAnswered, setIsAnswered] = useState(false);
  const isOpen = usePopUp(!isAnswered, () => {
    trackModalViewed({ popUpLabel });
    onOpen();
  });

  const handleOkay = () => {
    trackModalClosed({ popUpLabel });
    setIsAnswered(true);
  };

  return (
    <QuestionDialog
      visible={isOpen}
      picture="credits"
      question={t('couponCode.balanceAdditionSuccessPopUpHeading')}
      explanation={constructTranslatedSentence(t('couponCode.balanceAdditionSuccessPopUpBody'), [
        amount,
      ])}
      mainAnswer={{ label: t('couponCode.okay'), onClick: handleOkay }}
    />
  );
}
