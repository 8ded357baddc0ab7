import type { ComponentType } from 'react';
import { OnboardingWidget } from '#/features/home/activationCard/OnboardingWidget';
import { RecentTransactionsHomeWidget } from '#/features/home/recentTransactions/RecentTransactionsHomeWidget';
import { PaymentAnalyticsHomeWidget } from '#/features/insights/home/PaymentAnalyticsHomeWidget';
import { AcceptPaymentsWidget } from '#/features/products/catalogue/AcceptPaymentsWidget';
import { PaymentHandleHomeWidget } from '#/features/products/handle/home/PaymentHandleHomeWidget';
import type { PaymentsWidgetTypeEnum } from '#/graphql/generated/enums';
import type { HomeWidgetProps } from '#/shared/homeWidgets/HomeWidgetProps';

/** What draws the cards of each type; null leaves them out. */
export const widgetRendererMap: Record<
  PaymentsWidgetTypeEnum,
  ComponentType<HomeWidgetProps> | null
> = {
  PAYMENT_HANDLE: PaymentHandleHomeWidget,
  ONBOARDING_CARD: OnboardingWidget,
  ACCEPT_PAYMENTS: AcceptPaymentsWidget,
  PAYMENT_ANALYTICS: PaymentAnalyticsHomeWidget,
  RECENT_TRANSACTIONS: RecentTransactionsHomeWidget,
  SETTLEMENTS: null,
};
