/*
 * Tells the merchant that the balance is too low for a refund, and offers to add funds if both the
 * remote switch and the caller allow it. Otherwise the footer points to the dashboard instead of
 * showing a button. The modal is visible as long as it is mounted, so the caller closes it by no
 * longer rendering it after onClose.
 */
import { useEffect, useEffectEvent } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useModalEvents } from '#/core/analytics/useModalEvents';
import { replaceRupee, toAmount } from '#/core/formats/money';
import { constructTranslatedSentence } from '#/core/formats/text';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteValue } from '#/core/remoteConfig/useRemoteValue';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { Modal } from '#/shared/components/sheets/Modal';
import { testId } from '#/shared/theme/testIds';
import type { Money } from './refundRules';

/**
 * Shared by the view and the click, so that both events carry the same label.
 */
const POP_UP = { popUpLabel: 'Insufficient Balance Pop Up' };

interface InsufficientBalanceModalProps {
  onClose: () => void;
  /** Missing for those who can't add funds in the app. */
  onCTAClick?: () => void;
  /** In the currency's lowest unit. */
  balance: Money;
}

export function InsufficientBalanceModal({
  onClose,
  onCTAClick,
  balance,
}: InsufficientBalanceModalProps) {
  const { t } = useTranslation();
  const { trackModalViewed, trackModalClicked } = useModalEvents(AppScreenNames.PAYMENT_DETAILS);
  const isAddingSwitchedOn = useRemoteValue(RemoteConfigKeys.FEATURE_ENABLE_ADD_FUNDS);

  // As an effect event it needs no place among the dependencies, so the view is tracked on
  // mounting and not again when the tracking function changes.
  const trackView = useEffectEvent(() => trackModalViewed(POP_UP));
  useEffect(() => {
    trackView();
  }, []);

  const handleInsufficientBalanceModalCTAClick = () => {
    // AddFundsDetour swaps this modal for the next one here, but the handler still runs to its
    // end, so the click is tracked.
    onCTAClick?.();
    trackModalClicked({ ...POP_UP, ctaLabel: 'Add Funds' });
  };

  return (
    <Modal visible onClose={onClose} onBackdropClick={onClose}>
      <Modal.Header>
        <Modal.Title>{t('insufficientBalanceModal.headerTitle')}</Modal.Title>
      </Modal.Header>
      <Modal.Content>
        <Modal.Text>
          {constructTranslatedSentence(
            replaceRupee(t('insufficientBalanceModal.headerSubtitle'), balance.currency.code),
            [toAmount(Number(balance.value))],
          )}
        </Modal.Text>
      </Modal.Content>
      <Modal.Footer>
        {isAddingSwitchedOn && onCTAClick ? (
          <Button
            size="large"
            block
            onClick={handleInsufficientBalanceModalCTAClick}
            testID={testId('open-add-funds-modal-button')}
          >
            {t('insufficientBalanceModal.buttonTitle')}
          </Button>
        ) : (
          <Text size="small" weight="bold">
            {t('account.addFundsFromDashboardHelpText')}
          </Text>
        )}
      </Modal.Footer>
    </Modal>
  );
}
