import type { ApolloClient } from '@apollo/client';
import type { ActivationData } from '#/graphql/ActivationData';
import { ACTIVATION_FIELDS, type ActivationUpdate, readStoredValue } from './activationFields';
import { isL1Submitted } from './activationRecord';
import { loadRecord } from './loadRecord';

type Merchant = NonNullable<ActivationData>;

/** Whether a merchant's record shows that an update has been made. */
export function holdsUpdate(record: Merchant, update: ActivationUpdate) {
  const { milestone, status } = record.activation ?? {};
  // By these the merchant hands the record in, which happens once.
  if (update.activationFormMilestone === 'L2_COMPLETED') return milestone === 'L2_COMPLETED';
  if (update.activationFormMilestone === 'L1_COMPLETED') return isL1Submitted(record);
  if (update.activationDataSubmitted) return status !== 'NEEDS_CLARIFICATION';

  const isLinked = update.stakeholder?.isAadharLinked;
  if (isLinked !== undefined && isLinked !== record.stakeholder?.isAadharLinked) return false;
  return ACTIVATION_FIELDS.every((field) => {
    // An update has its answers where the record has them.
    const sent = readStoredValue(update as Merchant, field);
    // PIN codes are sent as texts and kept as numbers.
    return sent === undefined || String(sent) === String(readStoredValue(record, field));
  });
}

/** The merchant's record, if an update whose answer was lost has been made. */
export async function findUpdate(client: ApolloClient, update: ActivationUpdate) {
  const record = await loadRecord(client);
  return holdsUpdate(record, update) ? record : null;
}
