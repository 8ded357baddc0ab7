import type {
  MERCHANT_ACTIVATION_ESCALATION_QUERY,
  MERCHANT_ACTIVATION_QUERY,
} from './activationDocuments';
import type { ResultOf } from './graphql';

/** The merchant's record, which says how far its activation has come. */
export type ActivationData = ResultOf<typeof MERCHANT_ACTIVATION_QUERY>['merchantById'];

type EscalationAnswer = ResultOf<typeof MERCHANT_ACTIVATION_ESCALATION_QUERY>['merchantById'];

/** How much a merchant may take before the company knows more of it, and whether it has. */
export type MerchantEscalations = NonNullable<
  NonNullable<EscalationAnswer>['activation']
>['merchantEscalations'];
