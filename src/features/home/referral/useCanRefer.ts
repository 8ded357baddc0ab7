import { useReferral } from './useReferral';

/** Whether the merchant may win others for the company, as far as it is known. */
export function useCanRefer() {
  const { referral } = useReferral();
  return referral?.__typename === 'MerchantReferralSuccessResponse' && referral.canRefer === true;
}
