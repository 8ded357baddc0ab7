import { skipToken, useApolloClient, useQuery } from '@apollo/client/react';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import type { VariablesOf } from '#/graphql/graphql';
import { sendRequest } from '#/shared/requests/sendRequest';
import { MERCHANT_CONFIG_QUERY, UPDATE_MERCHANT_CONFIG_MUTATION } from './documents';
import { getDueOffers } from './dueOffers';

type Configuration = NonNullable<
  VariablesOf<typeof UPDATE_MERCHANT_CONFIG_MUTATION>['onboardingConfiguration']
>;

/**
 * The offers and referrals to show when Home opens. They bypass the cache, where changes by other
 * features would open the pop-ups again.
 */
export function useOnboardingOffers() {
  const client = useApolloClient();
  const isAllowed = useFeatureGate('m2mReferral');
  const { data } = useQuery(
    MERCHANT_CONFIG_QUERY,
    isAllowed
      ? { variables: { namespace: 'onboarding' }, fetchPolicy: 'no-cache' as const }
      : skipToken,
  );
  const offers = getDueOffers(
    isAllowed ? data?.merchantConfig : undefined,
    RemoteConfig.getValue(RemoteConfigKeys.COUPON_CODE_POPUP_MAX_TIMES_TO_SHOW),
  );

  /** If the update fails, the offer is shown again another time. */
  const updateConfig = (changes: Omit<Configuration, 'namespace'>) => {
    const onboardingConfiguration = { namespace: 'ONBOARDING' as const, ...changes };
    sendRequest(client, UPDATE_MERCHANT_CONFIG_MUTATION, { onboardingConfiguration });
  };

  return { offers, updateConfig };
}
