import { ABSENT } from '#/features/settings/groups/absent';
import type { ResultOf } from '#/graphql/graphql';
import type { MERCHANT_SUPPORT_DETAILS } from './documents';

type Answer = ResultOf<typeof MERCHANT_SUPPORT_DETAILS>['merchantSupportDetails'];

/** A detail that isn't set shows as a dash; all of them stay empty while nothing is known. */
export function readSupportDetails(answer: Answer | undefined) {
  if (answer?.__typename !== 'MerchantSupportDetailsSuccessResponse') {
    return { phone: '', email: '', website: '' };
  }
  const { phone, email, websiteUrl } = answer.details ?? {};
  return {
    phone: phone?.number ?? ABSENT,
    email: email ?? ABSENT,
    website: websiteUrl ?? ABSENT,
  };
}
