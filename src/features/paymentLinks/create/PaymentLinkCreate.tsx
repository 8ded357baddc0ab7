import { useState } from 'react';
import { usePaymentLinkFlags } from '#/features/paymentLinks/usePaymentLinkFlags';
import { useAppRoute } from '#/routes/useAppNavigation';
import { CreationPage } from './CreationPage';
import { NoPaymentLinksPage } from './NoPaymentLinksPage';

/** The key resets the form when another link is copied, so that nothing of the former one stays. */
export function PaymentLinkCreate() {
  const { params } = useAppRoute<'PaymentLinkCreate'>();
  const details = params?.paymentLinkDetails;
  const [shown, setShown] = useState({ details, count: 0 });
  if (details !== shown.details) setShown({ details, count: shown.count + 1 });

  // Links and shortcuts can open this screen for merchants who can't create payment links.
  const { areLinksDisabled } = usePaymentLinkFlags();
  if (areLinksDisabled) return <NoPaymentLinksPage />;

  // A web address can put any text in place of the record.
  const isRecord = details instanceof Object;
  return <CreationPage key={shown.count} paymentLinkDetails={isRecord ? details : undefined} />;
}
