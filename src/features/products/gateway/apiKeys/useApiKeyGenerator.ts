import { useApolloClient } from '@apollo/client/react';
import { getAsker } from '#/core/store/asker';
import { MERCHANT_GENERATE_API_KEY_MUTATION } from '#/features/products/gateway/documents';
import { useTranslation } from '#/i18n/i18n';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { sendRequest } from '#/shared/requests/sendRequest';
import { useWork } from '#/shared/requests/useWork';
import { trackOutcome } from './apiKeyEvents';
import { keepNewKey } from './newKey';

/** Makes API keys. Their secrets are shown by whatever waits for `useNewKey`. */
export function useApiKeyGenerator({ reloadKeys }: { reloadKeys: () => void }) {
  const { t } = useTranslation();
  const client = useApolloClient();
  const showFailure = useFailureSnackbar();

  async function generateApiKey() {
    const owner = getAsker();
    const creation = await sendRequest(
      client,
      MERCHANT_GENERATE_API_KEY_MUTATION,
      {},
      { fetchPolicy: 'no-cache' },
    );
    if (creation.end === 'DONE') {
      const { id, secret } = creation.result;
      keepNewKey({ owner, id, secret });
    }
    // The server may have created a key whose secret was lost with the answer.
    if (creation.end === 'UNKNOWN') keepNewKey({ owner });
    return creation;
  }

  return useWork(generateApiKey, {
    // A new key is shown with its secret, so a success needs no news.
    subject: (_order, end) =>
      end === 'DONE' ? null : t('paymentGateway.generateApiKeyButtonText'),
    onEnd(outcome) {
      trackOutcome('Generate API CTA', outcome.end === 'DONE' ? undefined : outcome.message);
      if (outcome.end !== 'NOT_DONE') reloadKeys();
    },
    onFailure: ({ end }) =>
      // Without its secret, a key that may have been made keeps nobody from making another.
      showFailure(
        t(
          end === 'UNKNOWN'
            ? 'common.noAnswerToRepeatable'
            : 'paymentGateway.generateApiKeyFailure',
        ),
      ),
  });
}
