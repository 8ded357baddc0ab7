import { usePaymentLinkFlags } from '#/features/paymentLinks/usePaymentLinkFlags';
import { useAppRoute } from '#/routes/useAppNavigation';
import { CreationPage } from './CreationPage';
import { NoPaymentLinksPage } from './NoPaymentLinksPage';

export function PaymentLinkCreate() {
  const { params } = useAppRoute<'PaymentLinkCreate'>();
  const details = params?.paymentLinkDetails;

  // Links and shortcuts can open this screen for merchants who can't create payment links.
  const { areLinksDisabled } = usePaymentLinkFlags();
  if (areLinksDisabled) return <NoPaymentLinksPage />;

  // An address can bring anything.
  return <CreationPage paymentLinkDetails={details instanceof Object ? details : undefined} />;
}
