/*
 * Joins the GSTIN in the cache with the merchant's latest GSTIN request and gives screens one
 * status with its messages. The business type found in the cache decides whether the request is
 * asked for at all.
 */
import { skipToken, useQuery } from '@apollo/client/react';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { useStorageString } from '#/core/store/storageHooks';
import { useSelfServeWorkflow } from '#/features/accountUpdates/useSelfServeWorkflow';
import { useTranslation } from '#/i18n/i18n';
import { MERCHANT_GSTIN_QUERY } from './documents';
import { getGstStatus } from './gstStatus';

const UNREGISTERED = ['UNREGISTERED', 'UNREGISTERED_OLD'];

/** Where the merchant's GSTIN stands. The GSTIN itself comes from the cache, which other screens fill. */
export function useGstinUpdate() {
  const { t } = useTranslation();
  const isAllowed = useFeatureGate('gstinUpdate');
  const [merchantId] = useStorageString('MERCHANT_ID');
  // With cache-only, this never goes to the network: until another query has filled the cache, the
  // business type is unknown and the workflow query waits.
  const { data } = useQuery(
    MERCHANT_GSTIN_QUERY,
    merchantId ? { variables: { id: merchantId }, fetchPolicy: 'cache-only' as const } : skipToken,
  );
  const business = data?.merchantById?.business;
  const businessType = business?.type?.value;
  const { workflow, isLoading } = useSelfServeWorkflow('MERCHANT_UPDATE_GSTIN', {
    isEnabled: Boolean(isAllowed && businessType && !UNREGISTERED.includes(businessType)),
    failureText: t('gstinUpdate.somethingWentWrong'),
  });

  // An undefined workflow means not known yet or not asked for, so the status stays undefined.
  // Null means there is no request, and then the GSTIN alone decides.
  return {
    merchantId,
    gstin: business?.gstin?.value,
    gstinStatus:
      workflow === undefined ? undefined : getGstStatus(workflow, business?.gstin?.value),
    gstinStatusLoading: isLoading,
    clarificationMessage: workflow?.needsClarificationMessage ?? '',
    rejectionMessage: workflow?.rejectionReason ?? '',
  };
}
