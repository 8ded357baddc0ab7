/*
 * Asks for the change of account with the details from the route, and shows a loader until the
 * outcome is known. The request's callbacks split the work: onEnd reports events and updates the
 * cache, while onSuccess and onFailure decide what the merchant sees. A proved account switches
 * the loader to its success view, whose button leads to the bank account section. A failure goes
 * back to the form, which learns its type through the handler in the params, or else the message
 * is shown from here.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useStorageString } from '#/core/store/storageHooks';
import { UPDATE_MERCHANT_BANK_ACCOUNT_MUTATION } from '#/features/accountUpdates/bankAccount/documents';
import { findBankAccountChange } from '#/features/accountUpdates/bankAccount/findBankAccountChange';
import {
  type BankAccountChange,
  isWholeAccount,
  updateBankAccountCache,
} from '#/features/accountUpdates/bankAccount/updateBankAccountCache';
import { useBankAccountRequest } from '#/features/accountUpdates/bankAccount/useBankAccountRequest';
import { useBankAccountSection } from '#/features/accountUpdates/bankAccount/useBankAccountSection';
import { useChangeFailure } from '#/features/auth/stepUp/useChangeFailure';
import { useTranslation } from '#/i18n/i18n';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { AnimatedVerificationLoader } from '#/shared/bankVerification/AnimatedVerificationLoader';
import { isErrorCodeSupported, PENNY_TEST_FAILED } from './pennyTestErrors';
import { createPennyTestTracker, FORM_PROPERTIES } from './pennyTestEvents';

const track = createPennyTestTracker(AppScreenNames.BANK_ACCOUNT_UPDATE_VERIFICATION);

/**
 * The keys are also the values of the status, and the chosen entry is spread into the loader.
 * Success has no footer text.
 */
const TEXTS = {
  loading: {
    title: 'bankAccountUpdate.verifyingDetailsTitleV2',
    subTitle: 'bankAccountUpdate.verifyingDetailsSubTitleV2',
    footerTitle: 'bankAccountUpdate.verifyingDetailsFooterV2',
  },
  success: {
    title: 'bankAccountUpdate.succesfullyVerifiedDetailsTitleV2',
    subTitle: 'bankAccountUpdate.succesfullyVerifiedDetailsSubTitleV2',
  },
} as const;

/** Has a rupee sent to the new account. What goes wrong with that is told on the form. */
export function BankAccountUpdateVerificationV2() {
  const { t } = useTranslation();
  const client = useApolloClient();
  const { goBack } = useAppNavigation();
  const { params } = useAppRoute<'BankAccountUpdateVerificationV2'>();
  // Takes the handler out, so that only the account's own fields become variables of the mutation.
  const { handleBankAccountVerificationFailure, ...account } = params;
  const [merchantId] = useStorageString('MERCHANT_ID');
  const showFailure = useChangeFailure();
  const openBankAccountSection = useBankAccountSection();
  // There is no status for a failure, because each failure leaves this screen.
  const [status, setStatus] = useState<keyof typeof TEXTS>('loading');

  const returnWith = (errorType: string) => {
    // The form has to be the top screen first, because its handler replaces that one with the next
    // step.
    goBack();
    handleBankAccountVerificationFailure(errorType);
  };

  // Asking for an answer at once also shapes the search for a lost one: with isSyncOnly set, only
  // an account already on file counts as found, not a request under review.
  useBankAccountRequest(
    UPDATE_MERCHANT_BANK_ACCOUNT_MUTATION,
    { ...account, isSyncOnly: true },
    {
      subject: () => t('bankAccountUpdate.request'),
      pick: (answer): BankAccountChange => answer,
      find: (wanted) => findBankAccountChange(client, wanted),
      onStart() {
        track('Bank Account Number Update', 'Requested', FORM_PROPERTIES);
        track('Penny Test Processing', 'Displayed', FORM_PROPERTIES);
      },
      onEnd(outcome) {
        // DONE says that the request went through, not that the account is proved.
        if (outcome.end === 'DONE') {
          const { isSyncFlow, bankAccountDetails } = outcome.result;
          const requestType = isSyncFlow ? 'sync' : 'async';
          track('Bank Account Number', 'Requested', { status: 'success', requestType });
          // The same test as in onSuccess, so that the cache changes only when the success view is
          // due. The two have to be kept alike.
          if (!isSyncFlow || !isWholeAccount(bankAccountDetails)) return;
          updateBankAccountCache(client.cache, merchantId, bankAccountDetails);
          track('Penny Test Success', 'Displayed');
        } else if (!outcome.answer) {
          // Reached only without an answer; a failure that brought one gets no event here.
          track('Bank Account Number', 'Requested', { status: 'failure' });
        }
      },
      onSuccess({ isSyncFlow, bankAccountDetails }) {
        // An answer that isn't immediate, or lacks part of the account, counts as a failed rupee
        // test although the request succeeded.
        if (isSyncFlow && isWholeAccount(bankAccountDetails)) setStatus('success');
        else returnWith(PENNY_TEST_FAILED);
      },
      // The order matters. A failure with an answer is a failed rupee test whatever its code, and
      // it adds to the form's count. A known code such as KC05 goes to the form's sheet. Anything
      // else is shown from here, and the form's handler isn't called, so neither its count nor its
      // sheet changes.
      onFailure(failure) {
        const { answer, code, message } = failure;
        if (answer) return returnWith(PENNY_TEST_FAILED);
        if (isErrorCodeSupported(code)) return returnWith(code);
        showFailure(failure, message);
        goBack();
      },
    },
  );

  const handleVerificationSuccessButtonClick = () => {
    track('Penny Test Passed', 'Clicked', FORM_PROPERTIES);
    openBankAccountSection('success');
  };

  return (
    <AnimatedVerificationLoader
      status={status}
      {...TEXTS[status]}
      onSuccessButtonClick={handleVerificationSuccessButtonClick}
    />
  );
}
