import type { ActivationData } from '#/graphql/ActivationData';
import { MERCHANT_ACTIVATION_MUTATION } from '#/graphql/activationFormDocuments';
import type { ResultOf } from '#/graphql/graphql';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { useRequest } from '#/shared/requests/useRequest';
import type { OutcomeCallbacks } from '#/shared/requests/useWork';

type Merchant = NonNullable<ActivationData>;
type Options = OutcomeCallbacks<ResultOf<typeof MERCHANT_ACTIVATION_MUTATION>, Merchant> & {
  /** As `useRequest` takes it. */
  find?: () => Promise<Merchant | null>;
};

/** Saves a part of the merchant's record. A refusal is shown, whatever else the caller makes of it. */
export function useActivationUpdate({ onFailure, ...options }: Options = {}) {
  const { show } = useSnackbar();
  return useRequest(MERCHANT_ACTIVATION_MUTATION, {
    ...options,
    pick: ({ merchant }): Merchant | null => merchant,
    onFailure: (failure) => {
      show({ variant: 'negative', title: failure.message });
      onFailure?.(failure);
    },
  });
}
