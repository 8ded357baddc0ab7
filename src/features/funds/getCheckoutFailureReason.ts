import { formatApolloError } from '#/core/formats/text';
import type { CheckoutFailure } from '#/platform/otherApps/checkout';

function readInnerText(description: string) {
  try {
    const inner = (JSON.parse(description) as { error?: { description?: unknown } } | null)?.error;
    return typeof inner?.description === 'string' ? inner.description : undefined;
  } catch {
    return undefined;
  }
}

/** Why a checkout ended without a payment, as a person should read it. */
export function getCheckoutFailureReason({ description }: CheckoutFailure) {
  const text = typeof description === 'string' ? description : '';
  return formatApolloError(readInnerText(text) ?? text);
}
