import { skipToken, useQuery } from '@apollo/client/react';
import { useStorageString } from '#/core/store/storageHooks';
import { MERCHANT_ACTIVATION_USER_DETAILS_QUERY } from '#/graphql/activationDocuments';

/** The campaign through which the user signed up, which decides where the activation goes on. */
export function useSignupCampaign() {
  const [userId] = useStorageString('USER_ID');
  const { data } = useQuery(
    MERCHANT_ACTIVATION_USER_DETAILS_QUERY,
    userId ? { variables: { id: userId } } : skipToken,
  );
  return data?.userById?.signupCampaign;
}
