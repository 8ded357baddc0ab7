/*
 * Gives the route params to useBankAccountRequest as a new bank account, and moves on according to
 * the outcome. Its onEnd does the bookkeeping, which is analytics and the cache, while onSuccess
 * and onFailure do the navigation. A review leads straight to the account screen, a known refusal
 * to the error screen, and other failures back to the form. Only a plain success stays here for a
 * moment, and a timer ends it.
 */
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useStorageString } from '#/core/store/storageHooks';
import { useChangeFailure } from '#/features/auth/stepUp/useChangeFailure';
import { useTranslation } from '#/i18n/i18n';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { useIsInFront } from '#/routes/useIsInFront';
import { AnimatedVerificationLoader } from '#/shared/bankVerification/AnimatedVerificationLoader';
import { isErrorCodeSupported } from './bankAccountErrors';
import { UPDATE_MERCHANT_BANK_ACCOUNT_MUTATION } from './documents';
import { findBankAccountChange } from './findBankAccountChange';
import {
  type BankAccountChange,
  isWholeAccount,
  updateBankAccountCache,
} from './updateBankAccountCache';
import { useBankAccountRequest } from './useBankAccountRequest';
import { VERIFICATION_TEXTS } from './verificationTexts';

const SUCCESS_SHOWN_MS = 1000;

const track = createTracker(AppScreenNames.BANK_ACCOUNT_UPDATE_VERIFICATION);
const SUBMIT = 'Bank Account Update Submit';

/** Has the new account verified, and leads to what has come of it. */
export function BankAccountUpdateVerification() {
  const { t } = useTranslation();
  const client = useApolloClient();
  const { goBack, replace, returnTo } = useAppNavigation();
  const { params } = useAppRoute<'BankAccountUpdateVerification'>();
  const [merchantId] = useStorageString('MERCHANT_ID');
  const showFailure = useChangeFailure();
  const isInFront = useIsInFront();
  const [status, setStatus] = useState<keyof typeof VERIFICATION_TEXTS>('loading');

  const openAccount = (bankAccountUpdateVerificationStatus: 'success' | 'under_review') => {
    // Back must not lead here again.
    goBack();
    returnTo(RouteNames.ACCOUNT, { bankAccountUpdateVerificationStatus });
  };

  // When an answer is lost, find looks for the change in the merchant's record, so that one
  // already made isn't taken for a failure.
  useBankAccountRequest(UPDATE_MERCHANT_BANK_ACCOUNT_MUTATION, params, {
    subject: () => t('bankAccountUpdate.request'),
    pick: (answer): BankAccountChange => answer,
    find: (account) => findBankAccountChange(client, account),
    onStart: () => track(SUBMIT, 'Request'),
    onEnd(outcome) {
      if (outcome.end === 'DONE') {
        const { isSyncFlow, isWorkFlowCreated, bankAccountDetails } = outcome.result;
        track(SUBMIT, 'Result', { status: 'success', requestType: isSyncFlow ? 'sync' : 'async' });
        // During a review the old account stays in force, so the cache must keep it. Details that
        // aren't whole are left out as well, lest they overwrite a complete entry.
        if (!isWorkFlowCreated && isWholeAccount(bankAccountDetails)) {
          updateBankAccountCache(client.cache, merchantId, bankAccountDetails);
        }
      } else if (!outcome.answer) {
        // Drops whichever part is missing: a code and a message give "KC05: The account is blocked
        // or frozen", a message alone gives "Start again".
        const errorMessage = [outcome.code, outcome.message].filter(Boolean).join(': ');
        track(SUBMIT, 'Result', { status: 'failure', errorMessage });
      }
    },
    onSuccess({ isWorkFlowCreated }) {
      if (isWorkFlowCreated) openAccount('under_review');
      else setStatus('success');
    },
    onFailure(failure) {
      const { answer, code, message } = failure;
      // Replacing this screen keeps it out of the way back, so leaving the error screen doesn't
      // start the verification over.
      if (isErrorCodeSupported(code)) {
        return replace(RouteNames.BANK_ACCOUNT_UPDATE_ERROR, { errorCode: code });
      }
      // An answer with no message of its own gets the general text; without an answer, the
      // failure's message is passed on unchanged.
      showFailure(
        failure,
        answer && !answer.message ? t('snackbars.generalNegativeText') : message,
      );
      goBack();
    },
  });

  const endSuccess = useEffectEvent(() => openAccount('success'));
  useEffect(() => {
    // Time counts only while this screen is in front. If another one covers it, the cleanup stops
    // the timer, and the full 1000 ms start over on return, so nobody is led on from a screen that
    // isn't showing.
    if (status !== 'success' || !isInFront) return undefined;
    const timer = setTimeout(() => endSuccess(), SUCCESS_SHOWN_MS);
    return () => clearTimeout(timer);
  }, [status, isInFront]);

  return <AnimatedVerificationLoader status={status} {...VERIFICATION_TEXTS[status]} />;
}
