import { skipToken, useQuery } from '@apollo/client/react';
import { useStorageString } from '#/core/store/storageHooks';
import { MERCHANT_ACTIVATION_USER_DETAILS_QUERY } from '#/graphql/activationDocuments';

/**
 * How the user has signed up, which decides where the activation goes on and what it asks.
 * A screen that asks for a verified e-mail address has to ask afresh: it may have been
 * verified elsewhere.
 */
export function useSignupDetails(fetchPolicy: 'cache-first' | 'cache-and-network' = 'cache-first') {
  const [userId] = useStorageString('USER_ID');
  const { data, error, refetch } = useQuery(
    MERCHANT_ACTIVATION_USER_DETAILS_QUERY,
    userId ? { variables: { id: userId }, fetchPolicy } : skipToken,
  );
  const user = data?.userById;
  return {
    /** Undefined until it is known. */
    isSignupViaMobile: data && user?.isSignUpViaEmail === false,
    isEmailVerified: user?.isEmailVerified,
    signupCampaign: user?.signupCampaign,
    error,
    reload: () => refetch().catch(() => {}),
  };
}
