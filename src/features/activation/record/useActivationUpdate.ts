import { useApolloClient } from '@apollo/client/react';
import { getAsker, isHere } from '#/core/store/asker';
import type { ActivationData } from '#/graphql/ActivationData';
import { MERCHANT_ACTIVATION_MUTATION } from '#/graphql/activationFormDocuments';
import type { ResultOf } from '#/graphql/graphql';
import { useTranslation } from '#/i18n/i18n';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { sendOnce } from '#/shared/requests/sendOnce';
import type { Outcome } from '#/shared/requests/sendRequest';
import { type OutcomeCallbacks, useWork } from '#/shared/requests/useWork';
import type { ActivationUpdate } from './activationFields';
import { findUpdate } from './findUpdate';
import { reloadAfterRefusal } from './loadRecord';

type Merchant = NonNullable<ActivationData>;
type Answer = ResultOf<typeof MERCHANT_ACTIVATION_MUTATION>;

/** Why a save wasn't sent that needs something else first. */
type Obstacle = { end: 'NOT_DONE' | 'UNKNOWN'; message: string };

/** What has to be done first. Both have one end, and the save follows wherever the user is by then. */
export type FirstStep = () => Promise<Obstacle | undefined>;

type Save = { update: ActivationUpdate; firstStep?: FirstStep };

export type UpdateOptions = OutcomeCallbacks<Answer, Merchant> & {
  /** What is saved, for whoever has left before the answer came. */
  subject: string;
  /** As `sendRequest` takes it. */
  reload?: string[];
};

/** Saves a part of the merchant's record. Left to itself, a failure shows in a notice. */
export function useActivationUpdate(options: UpdateOptions) {
  const { subject, reload, onFailure, ...callbacks } = options;
  const { t } = useTranslation();
  const client = useApolloClient();
  const showFailure = useFailureSnackbar();

  async function save({ update, firstStep }: Save): Promise<Outcome<Answer, Merchant>> {
    const asker = getAsker();
    const obstacle = await firstStep?.();
    if (obstacle) {
      // The update wasn't sent, whatever has become of what comes before it.
      const isUnknown = obstacle.end === 'UNKNOWN';
      const message = isUnknown ? t('common.noAnswerToRepeatable') : obstacle.message;
      return { end: 'NOT_DONE', message };
    }
    // It would be another merchant's record.
    if (!isHere(asker)) return { end: 'NOT_DONE', message: t('common.somethingWentWrong') };
    const outcome = await sendOnce(client, MERCHANT_ACTIVATION_MUTATION, update, {
      pick: ({ merchant }): Merchant | null => merchant,
      find: () => findUpdate(client, update),
      reload,
    });
    reloadAfterRefusal(client, outcome);
    return outcome;
  }

  const { start, isUnderWay } = useWork(save, {
    ...callbacks,
    subject: () => subject,
    onFailure: onFailure ?? (({ message }) => showFailure(message)),
  });
  const send = (update: ActivationUpdate, firstStep?: FirstStep) => start({ update, firstStep });
  return { send, isSending: isUnderWay };
}
