import { createContext, type ReactNode, useContext, useState } from 'react';

/** Whether the merchant has seen what introduces a way to accept payments. */
type ProductFtux = { type: string; isFtuxComplete: boolean };

/** How the screens of the payment gateway's integration open. */
type PaymentGatewayNavigationParams = {
  navigationType: 'GENERATE_API' | 'REGENERATE_API' | 'VERIFY_WEBSITE_AND_APP';
  currentWebsiteUrl?: string;
  apiKeys: readonly { id: string; createdAt?: unknown; expiredAt?: unknown }[];
};

type GlobalData = {
  paymentsProductsFtux: readonly ProductFtux[];
  setPaymentsProductsFtux: (products: readonly ProductFtux[]) => void;
  paymentGatewayNavigationParams: PaymentGatewayNavigationParams;
  setPaymentGatewayNavigationParams: (params: PaymentGatewayNavigationParams) => void;
};

/** Until the server has told, every product counts as known to the merchant. */
export const defaultProductsFtuxData: readonly ProductFtux[] = [
  'payment_link',
  'payment_gateway',
  'qr_code',
  'payment_button',
  'subscriptions',
].map((type) => ({ type, isFtuxComplete: true }));

export const defaultNavigationParams: PaymentGatewayNavigationParams = {
  navigationType: 'GENERATE_API',
  currentWebsiteUrl: '',
  apiKeys: [],
};

const GlobalDataContext = createContext<GlobalData>({
  paymentsProductsFtux: defaultProductsFtuxData,
  setPaymentsProductsFtux: () => {},
  paymentGatewayNavigationParams: defaultNavigationParams,
  setPaymentGatewayNavigationParams: () => {},
});

export function useGlobalDataContext() {
  return useContext(GlobalDataContext);
}

/** What the home and product screens share for as long as the app runs. */
export function GlobalDataProvider({ children }: { children: ReactNode }) {
  const [paymentsProductsFtux, setPaymentsProductsFtux] = useState(defaultProductsFtuxData);
  const [paymentGatewayNavigationParams, setPaymentGatewayNavigationParams] =
    useState(defaultNavigationParams);

  return (
    <GlobalDataContext
      value={{
        paymentsProductsFtux,
        setPaymentsProductsFtux,
        paymentGatewayNavigationParams,
        setPaymentGatewayNavigationParams,
      }}
    >
      {children}
    </GlobalDataContext>
  );
}
