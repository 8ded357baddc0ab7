/*
 * Shows a picture, a title, a description and one link for the given type of list. Picture, link
 * text and icon come from a table, while the keys of title and description are built from the
 * type's name. It doesn't record that the card was seen: when to show it and what the link does
 * are up to the caller.
 */
import { useTranslation } from '#/i18n/i18n';
import { Box } from '#/quarl/Box';
import { ArrowRightIcon } from '#/quarl/icons/ArrowRight';
import { ExternalLinkIcon } from '#/quarl/icons/ExternalLink';
import { LinkButton } from '#/quarl/LinkButton';
import { EmptyState } from '#/shared/components/placeholders/EmptyState';
import { FailedPaymentsIllustration } from './onboarding/FailedPaymentsIllustration';
import { PaymentsIllustration } from './onboarding/PaymentsIllustration';
import { RefundsIllustration } from './onboarding/RefundsIllustration';
import type { TransactionListType } from './TransactionListType';

interface TransactionsOnboardingProps {
  componentType: TransactionListType;
  /**
   * Runs for the link of whichever card is shown, not only for that of payments.
   */
  onPaymentExploreCTAClick: () => void;
}

/**
 * `Illustration` has a capital because JSX takes lower-case tags for built-in elements. An
 * undefined `linkIcon` is spelled out so that all entries have the same members.
 */
const cards = {
  payments: {
    Illustration: PaymentsIllustration,
    linkKey: 'transaction.payments.onboardingCTALabel',
    linkIcon: ArrowRightIcon,
  },
  refunds: {
    Illustration: RefundsIllustration,
    linkKey: 'transaction.refunds.onboardingCTALabel',
    linkIcon: ExternalLinkIcon,
  },
  failedPayments: {
    Illustration: FailedPaymentsIllustration,
    linkKey: 'transaction.failedPayments.viewFailedPayments',
    linkIcon: undefined,
  },
} as const;

/** Says what a list is for, until its reader has seen it once. */
export function TransactionsOnboarding({
  componentType,
  onPaymentExploreCTAClick,
}: TransactionsOnboardingProps) {
  const { t } = useTranslation();
  const { Illustration, linkKey, linkIcon } = cards[componentType];
  return (
    <Box padding={['150px', 'spacing.0', 'spacing.0']}>
      <EmptyState
        picture={<Illustration />}
        title={t(`transaction.${componentType}.onboardingTitle`)}
        description={t(`transaction.${componentType}.onboardingDesc`)}
      >
        <LinkButton icon={linkIcon} onClick={onPaymentExploreCTAClick}>
          {t(linkKey)}
        </LinkButton>
      </EmptyState>
    </Box>
  );
}
