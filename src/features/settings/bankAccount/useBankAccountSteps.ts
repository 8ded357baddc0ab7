/*
 * Supplies the handlers for the button below the bank account. Their names match the actions that
 * chooseFooter returns, so an action can serve as the key to its handler. Each handler reports the
 * press and then or before that leads on: to activation, support, the reviewer's question or the
 * caller's own change flow.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useOpenActivation } from '#/features/account/bankAccount/useOpenActivation';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { useSupportPage } from '#/shared/components/useSupportPage';
import { trackBankAccount } from './trackBankAccount';

interface StepOptions {
  activation: { status?: string | null; milestone?: string | null } | null | undefined;
  onChange: () => void;
}

const tab = 'Bank Account Details';

/** Where the button below the bank account can lead. */
export function useBankAccountSteps({ activation, onChange }: StepOptions) {
  const { navigate } = useAppNavigation();
  const openActivation = useOpenActivation(activation?.milestone);
  const openSupportPage = useSupportPage(AppScreenNames.BANK_ACCOUNT_AND_SETTLEMENTS);
  // May be null or undefined while there is no activation; the events then carry it as it is.
  const activationStatus = activation?.status;

  return {
    completeKyc() {
      trackBankAccount('Banner Complete KYC', 'Clicked', { tab });
      openActivation();
      trackBankAccount('SOH Complete KYC', 'Clicked', { activationStatus, settlement: 'active' });
    },
    contactSupport() {
      trackBankAccount('Banner Contact Support', 'Clicked', { tab });
      trackBankAccount('SOH Review Delayed Contact Support', 'Clicked', { settlement: 'hold' });
      openSupportPage();
    },
    answerQuestion() {
      trackBankAccount('Submit Details Now', 'Clicked', { tab });
      navigate(RouteNames.BANK_ACCOUNT_UPDATE_NEEDS_CLARIFICATION);
      trackBankAccount('Submit Details Now Button', 'Clicked', { activationStatus });
    },
    // Does not navigate by itself: onChange decides how the change begins.
    changeAccount() {
      onChange();
      trackBankAccount('Change Bank Account Button', 'Clicked', { activationStatus });
    },
  };
}
