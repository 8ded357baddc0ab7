import type { ApolloClient } from '@apollo/client';
import { readMerchant, readWorkflow } from '#/features/accountUpdates/serverRecord';
import { getGstStatus } from './gstStatus';

/**
 * What has become of a new GSTIN, if anything has. Of one that was on file before, and was only
 * to get another certificate, the record tells nothing.
 */
export async function findGstinChange(
  client: ApolloClient,
  { gstin, former }: { gstin: string; former: string | null | undefined },
) {
  const wanted = gstin.trim().toUpperCase();
  const newGstin = (await readMerchant(client))?.business?.gstin.value;
  if (newGstin === wanted && newGstin !== former) return { isSync: true, newGstin };
  const workflow = await readWorkflow(client, 'MERCHANT_UPDATE_GSTIN');
  return getGstStatus(workflow, newGstin) === 'UNDER_REVIEW' ? { isSync: false } : null;
}
