import { skipToken, useApolloClient, useQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef } from 'react';
import { UPDATE_MERCHANT_CONFIG_MUTATION } from '#/features/home/offers/documents';
import type {
  MerchantActivationStatusEnum,
  UpiTerminalProcurementStatusEnum,
} from '#/graphql/generated/enums';
import { sendRequest } from '#/shared/requests/sendRequest';
import { MERCHANT_CONFIG_QUERY } from './documents';

/** How far the company has come in getting UPI payments for an activated merchant. */
export function useUpiInfoBannerStatus(
  activationStatus: MerchantActivationStatusEnum | null | undefined,
) {
  const isEligible =
    activationStatus === 'ACTIVATED' || activationStatus === 'ACTIVATED_MCC_PENDING';
  const { data, refetch } = useQuery(
    MERCHANT_CONFIG_QUERY,
    isEligible
      ? { variables: { namespace: 'onboarding' }, fetchPolicy: 'no-cache' as const }
      : skipToken,
  );
  const config = data?.merchantConfig;
  const upiTerminalProcurementStatus =
    config?.__typename === 'MerchantOnboardingConfig'
      ? config.configData?.upiTerminalProcurementStatus
      : undefined;

  const client = useApolloClient();
  const lastUpdate = useRef<Promise<unknown>>(Promise.resolve());

  /**
   * Updates are sent one by one, because "seen" must not overwrite "understood". If one fails, the
   * banner shows again.
   */
  const updateUpiBannerVisibility = (status: UpiTerminalProcurementStatusEnum) => {
    const onboardingConfiguration = {
      namespace: 'ONBOARDING' as const,
      upiTerminalProcurementStatus: status,
    };
    lastUpdate.current = lastUpdate.current
      .then(() => sendRequest(client, UPDATE_MERCHANT_CONFIG_MUTATION, { onboardingConfiguration }))
      .then(() => refetch())
      .catch(() => {});
  };

  const markSeen = useEffectEvent(() => updateUpiBannerVisibility('PENDING_SEEN'));
  useEffect(() => {
    if (upiTerminalProcurementStatus === 'PENDING') markSeen();
  }, [upiTerminalProcurementStatus]);

  return { upiTerminalProcurementStatus, updateUpiBannerVisibility };
}
