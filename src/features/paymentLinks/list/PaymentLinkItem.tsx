import { getPaymentsDisplayTimeFormat } from '#/core/formats/dates';
import { toAmount } from '#/core/formats/money';
import type { PaymentLinkRow } from '#/features/paymentLinks/documents';
import { transformPaymentLinkStatusByVersion } from '#/features/paymentLinks/invoiceTerms';
import type { ResultOf } from '#/graphql/graphql';
import { useEachMinute } from '#/platform/lifecycle/useEachMinute';
import { ListItem } from '#/shared/components/rows/ListItem';
import { testId } from '#/shared/theme/testIds';

/** A link as the lists have it. */
export type ListedPaymentLink = ResultOf<typeof PaymentLinkRow>;

interface PaymentLinkItemProps {
  link: ListedPaymentLink;
  isPLV2Compat: boolean;
  /** Where it stands, as in "0-3". */
  position: string;
  /** A list without days names them itself. */
  formatTime?: (createdAt: string) => string;
  onClick: (link: ListedPaymentLink) => void;
}

export function PaymentLinkItem(props: PaymentLinkItemProps) {
  const {
    link,
    isPLV2Compat,
    position,
    formatTime = getPaymentsDisplayTimeFormat,
    onClick,
  } = props;
  const { amount, status, customer, dates } = link;
  // "5 minutes ago" has to grow older while its screen stays open.
  const time = useEachMinute(() => formatTime(dates.createdAt));
  return (
    <ListItem
      amount={toAmount(amount.generated.value)}
      currency={amount.generated.currency.code}
      status={transformPaymentLinkStatusByVersion({ isPLV2Compat, status })}
      details={[time, customer?.email].filter(Boolean).join(' · ')}
      onClick={() => onClick(link)}
      testID={testId(`payment-links-item-${position}`)}
    />
  );
}
