import type {
  MERCHANT_ACTIVATION_ESCALATION_QUERY,
  MERCHANT_ACTIVATION_QUERY,
} from '#/graphql/activationDocuments';
import type { UserRolePaymentsEnum } from '#/graphql/generated/enums';
import type { ResultOf } from '#/graphql/graphql';
import type { PAYMENTS_WIDGETS_QUERY } from '#/graphql/widgetDocuments';

type WidgetsAnswer = NonNullable<ResultOf<typeof PAYMENTS_WIDGETS_QUERY>['paymentsWidgets']>;
type EscalationAnswer = ResultOf<typeof MERCHANT_ACTIVATION_ESCALATION_QUERY>['merchantById'];

/** A card of the home screen, as the server names it. */
export type Widget = NonNullable<NonNullable<WidgetsAnswer['widgets']>[number]>;

/** The merchant's record, which says how far its activation has come. */
export type ActivationData = ResultOf<typeof MERCHANT_ACTIVATION_QUERY>['merchantById'];

/** How much a merchant may take before the company knows more of it, and whether it has. */
export type MerchantEscalations = NonNullable<
  NonNullable<EscalationAnswer>['activation']
>['merchantEscalations'];

/** What the home screen tells each of its cards. */
export type HomeWidgetProps = {
  widgetData: Widget;
  /** Missing until it has loaded. */
  activationData?: ActivationData;
  activationDataLoading: boolean;
  /** The card's place on Home, from 1. */
  widgetPosition: number;
  merchantEscalationData?: MerchantEscalations;
  merchantEscalationDataLoading: boolean;
  userRole?: UserRolePaymentsEnum;
  /** Whether the app chose the cards, since the server's choice didn't arrive. */
  isWidgetFallbackData: boolean;
  /** The payment handle as it was changed a moment ago. */
  updatedPaymentHandleSlug?: string;
};
