import { useState } from 'react';
import { useAppRoute } from '#/routes/useAppNavigation';
import { CreationPage } from './CreationPage';

/** Begins anew when the open screen is asked to copy a link: nothing of the last one may slip into it. */
export function PaymentLinkCreate() {
  const { params } = useAppRoute<'PaymentLinkCreate'>();
  const details = params?.paymentLinkDetails;
  const [shown, setShown] = useState({ details, count: 0 });
  if (details !== shown.details) setShown({ details, count: shown.count + 1 });

  // An address can bring anything.
  const isRecord = details instanceof Object;
  return <CreationPage key={shown.count} paymentLinkDetails={isRecord ? details : undefined} />;
}
