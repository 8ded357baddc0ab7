import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { useStorageString } from '#/core/store/storageHooks';
import { setUserFlag } from '#/core/user/setUserFlag';
import { useActivationUpdate } from '#/features/activation/record/useActivationUpdate';
import { getFailureText } from '#/features/signUp/account/getFailureText';
import { EMAIL_VERIFY_MUTATION } from '#/features/signUp/documents';
import { MERCHANT_ACTIVATION_USER_DETAILS_QUERY } from '#/graphql/activationDocuments';
import { useTranslation } from '#/i18n/i18n';
import type { CodeFailure, SentCode } from '#/shared/codes/useSentCode';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { sendRequest } from '#/shared/requests/sendRequest';
import { trackVerification } from './emailEvents';

/** For a code whose answer was lost: it can't be sent again. */
async function hasProvedAddress(client: ApolloClient, userId: string) {
  const query = MERCHANT_ACTIVATION_USER_DETAILS_QUERY;
  // The forms would take the address that is still in the merchant's record for the proved one.
  const answer = client.query({ query, variables: { id: userId }, fetchPolicy: 'no-cache' });
  return answer.then(
    ({ data }) => data?.userById?.isEmailVerified === true,
    () => false,
  );
}

/** Has a code prove the address to which it was sent, and then keeps that with the merchant's record. */
export function useEmailVerification(email: string, code: SentCode) {
  const { t } = useTranslation();
  const client = useApolloClient();
  const { show } = useSnackbar();
  const showFailure = useFailureSnackbar();
  const [userId = ''] = useStorageString('USER_ID');
  /** A code is good for one proof, also when the address then can't be kept. */
  const acceptedToken = useRef('');
  /** Why the code didn't count, if that is what has failed. */
  const refusal = useRef<CodeFailure>(undefined);

  const proveAddress = async (otp: string) => {
    refusal.current = undefined;
    const token = code.token.current;
    if (acceptedToken.current === token) return undefined;
    trackVerification('Request');
    const outcome = await sendRequest(client, EMAIL_VERIFY_MUTATION, { token, otp });
    if (
      outcome.end === 'DONE' ||
      (outcome.end === 'UNKNOWN' && (await hasProvedAddress(client, userId)))
    ) {
      trackVerification('Result');
      acceptedToken.current = token;
      return undefined;
    }
    const message = getFailureText(outcome, t('signup.tryAgain'));
    trackVerification('Result', message);
    refusal.current = { ...outcome, message };
    return { end: outcome.end, message };
  };

  const { send, isSending } = useActivationUpdate({
    subject: t('activation.contactEmail'),
    onEnd: (outcome) => {
      if (outcome.end !== 'DONE') return;
      if (userId) AnalyticsTracker.identify({ id: userId, properties: { email } });
      setUserFlag(client.cache, userId, 'isEmailVerified');
    },
    onSuccess: () =>
      show({ variant: 'positive', title: t('activation.contactEmailIsNowVerified') }),
    onFailure: ({ message }) =>
      refusal.current ? code.refuse(refusal.current) : showFailure(message),
  });

  const verify = (otp: string) =>
    send({ contactPerson: { email: { value: email } } }, () => proveAddress(otp));

  return { verify, isVerifying: isSending };
}
