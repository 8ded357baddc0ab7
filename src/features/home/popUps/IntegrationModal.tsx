/*
 * Offers the way to the payment gateway when the parent says it is due. A mark in device storage
 * stops later openings, while local state keeps the present one up until it is answered. Both
 * answers go through one helper, and the main one then navigates.
 */
import { useState } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useModalEvents } from '#/core/analytics/useModalEvents';
import { useStorageString } from '#/core/store/storageHooks';
import { useTranslation } from '#/i18n/i18n';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { QuestionDialog } from '#/shared/components/sheets/QuestionDialog';
import { usePopUp } from '#/shared/components/sheets/usePopUp';

const title = 'Payment Gateway Integration Pop Up';

type IntegrationModalProps = {
  /** Whether the merchant could take payments on its website by now, and doesn't. */
  isDue: boolean;
};

/** Leads to the payment gateway, once on each device. */
export function IntegrationModal({ isDue }: IntegrationModalProps) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { trackModalViewed, trackModalClosed, trackModalClicked } = useModalEvents(
    AppScreenNames.HOME,
  );
  const [wasShown, setWasShown] = useStorageString('PAYMENT_GATEWAY_INTEGRATION_MODAL_SHOWN');
  const [isUnanswered, setIsUnanswered] = useState(false);
  // Opening stores 'true', which by itself would make the second half false and close the dialog
  // at once. `isUnanswered` is set in the same callback to hold it open, even if `isDue` turns
  // false meanwhile.
  const isOpen = usePopUp(isUnanswered || (isDue && wasShown !== 'true'), () => {
    trackModalViewed({ title });
    setIsUnanswered(true);
    setWasShown('true');
  });

  // The mark is stored by now, so clearing the flag makes the whole condition false, whatever
  // `isDue` says.
  const answer = (ctaLabel: string) => {
    trackModalClosed({ title });
    trackModalClicked({ ctaLabel });
    setIsUnanswered(false);
  };

  const handleKnowMore = () => {
    answer('Know More');
    navigate(RouteNames.KESTRANE_ASSIST);
  };

  return (
    <QuestionDialog
      visible={isOpen}
      picture="website"
      question={t('paymentGateway.integrationModalHeader')}
      explanation={t('paymentGateway.integrationModalContent')}
      mainAnswer={{
        label: t('paymentGateway.integrationModalPrimaryButtonText'),
        onClick: handleKnowMore,
      }}
      otherAnswer={{
        label: t('paymentGateway.integrationModalTertiaryButtonText'),
        onClick: () => answer('Cancel'),
      }}
    />
  );
}
