/*
 * Sends the cancel through sendOnce and, where the answer leaves its effect open, reads the link's
 * status from the server to settle it.
 */
import type { ApolloClient } from '@apollo/client';
import { PAYMENT_LINK_CANCEL, PAYMENT_LINKS_BY_ID_QUERY } from '#/features/paymentLinks/documents';
import { sendOnce } from '#/shared/requests/sendOnce';

const CANCELLED = 'CANCELLED' as const;

/** Cancels a link, and tells what has become of it by the server's record where the answer doesn't. */
export async function cancelLink(client: ApolloClient, id: string) {
  async function find() {
    const { data } = await client.query({
      query: PAYMENT_LINKS_BY_ID_QUERY,
      variables: { id },
      fetchPolicy: 'network-only',
    });
    // Undefined means no proof of a cancel, not proof against it.
    return data?.paymentLinkById?.status === CANCELLED ? CANCELLED : undefined;
  }

  const pick = ({ success }: { success?: boolean | null }) => (success ? CANCELLED : null);
  const outcome = await sendOnce(client, PAYMENT_LINK_CANCEL, { id }, { pick, find });
  // A clear refusal stands as it is. Should the extra read fail too, the vague outcome is returned
  // unchanged.
  if (outcome.end === 'DONE' || !outcome.isVague) return outcome;
  const result = await find().catch(() => undefined);
  return result ? { end: 'DONE' as const, result } : outcome;
}
