/*
 * Works out the status of a bank account change from the merchant's workflow and from the account
 * in the Apollo cache. The workflow is enabled only if the remote switch and the feature gate
 * allow it and the funds aren't on hold.
 */
import { skipToken, useQuery } from '@apollo/client/react';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteValue } from '#/core/remoteConfig/useRemoteValue';
import { useStorageString } from '#/core/store/storageHooks';
import { useSelfServeWorkflow } from '#/features/accountUpdates/useSelfServeWorkflow';
import { useTranslation } from '#/i18n/i18n';
import { getBankAccountStatus } from './bankAccountStatus';
import { MERCHANT_BANK_ACCOUNT_QUERY } from './documents';

/**
 * The status of a bank account change, for callers that have loaded the merchant's record
 * themselves.
 */
export function useBankAccountWorkflow(isFundsOnHold: boolean | null | undefined) {
  const { t } = useTranslation();
  const isSwitchedOn = useRemoteValue(RemoteConfigKeys.FEATURE_ENABLE_BANK_ACCOUNT_UPDATE);
  const isAllowed = useFeatureGate('bankAccountUpdate');
  const [merchantId] = useStorageString('MERCHANT_ID');
  // Makes no request of its own. Until something else has put the bank into the cache, no account
  // counts as on file.
  const { data } = useQuery(
    MERCHANT_BANK_ACCOUNT_QUERY,
    merchantId ? { variables: { id: merchantId }, fetchPolicy: 'cache-only' as const } : skipToken,
  );
  const bank = data?.merchantById?.bank;
  const { workflow, isLoading } = useSelfServeWorkflow('MERCHANT_BANK_DETAILS_UPDATE', {
    isEnabled: isSwitchedOn && isAllowed && !isFundsOnHold,
    failureText: t('snackbars.generalNegativeText'),
  });
  const isAccountOnFile = Boolean(bank?.accountNumber?.value && bank.ifsc?.value);

  // An `undefined` workflow leaves the status open. With `null`, which stands for no request, the
  // account on file decides.
  return {
    workflow,
    bankAccountStatus:
      workflow === undefined ? undefined : getBankAccountStatus(workflow, isAccountOnFile),
    bankAccountStatusLoading: isLoading,
    clarificationMessage: workflow?.needsClarificationMessage ?? '',
    rejectionMessage: workflow?.rejectionReason ?? '',
  };
}
