import { useApolloClient } from '@apollo/client/react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { useStorageString } from '#/core/store/storageHooks';
import { useActivationUpdate } from '#/features/activation/record/useActivationUpdate';
import { getFailureText } from '#/features/signUp/account/getFailureText';
import { EMAIL_VERIFY_MUTATION } from '#/features/signUp/documents';
import { useTranslation } from '#/i18n/i18n';
import type { CodeFailure } from '#/shared/codes/useSentCode';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { useRequest } from '#/shared/requests/useRequest';
import { trackVerification } from './emailEvents';

type VerificationOptions = {
  /** The address to which the code was sent, which is then saved to the merchant's record. */
  email: string;
  onFailure: (failure: CodeFailure) => void;
};

/** Has a code prove an address, and then keeps it with the merchant's record. */
export function useEmailVerification({ email, onFailure }: VerificationOptions) {
  const { t } = useTranslation();
  const { cache } = useApolloClient();
  const { show } = useSnackbar();
  const [userId = ''] = useStorageString('USER_ID');

  const saving = useActivationUpdate({
    onSuccess: () => {
      if (userId) AnalyticsTracker.identify({ id: userId, properties: { email } });
      // The server's answer contains only the merchant, so the user's record is updated here.
      const id = cache.identify({ __typename: 'User', id: userId });
      cache.modify({ id, fields: { isEmailVerified: () => true } });
      show({ variant: 'positive', title: t('activation.contactEmailIsNowVerified') });
    },
  });

  const { send, isSending } = useRequest(EMAIL_VERIFY_MUTATION, {
    onSuccess: () => {
      trackVerification('Result');
      saving.send({ contactPerson: { email: { value: email } } });
    },
    onFailure: (failure) => {
      const message = getFailureText(failure, t('signup.tryAgain'));
      trackVerification('Result', message);
      onFailure({ ...failure, message });
    },
  });

  const verify = (code: { token: string; otp: string }) => {
    trackVerification('Request');
    send(code);
  };

  return { verify, isVerifying: isSending || saving.isSending };
}
