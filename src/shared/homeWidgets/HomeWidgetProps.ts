import type { ActivationData, MerchantEscalations } from '#/graphql/ActivationData';
import type { ResultOf } from '#/graphql/graphql';
import type { PAYMENTS_WIDGETS_QUERY } from '#/graphql/widgetDocuments';

type WidgetsAnswer = NonNullable<ResultOf<typeof PAYMENTS_WIDGETS_QUERY>['paymentsWidgets']>;

/** A card of the home screen, as the server names it. */
export type Widget = NonNullable<NonNullable<WidgetsAnswer['widgets']>[number]>;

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
  /** Whether the app chose the cards, since the server's choice didn't arrive. */
  isWidgetFallbackData: boolean;
  /** The payment handle as it was changed a moment ago. */
  updatedPaymentHandleSlug?: string;
};
