/*
 * Wraps the shared header with the test IDs of the bank account update; they follow the spread, so
 * props can't replace them.
 */
import { Header } from '#/shared/components/headers/Header';
import { testId } from '#/shared/theme/testIds';

type BankAccountHeaderProps = { title: string; onBack: () => void };

export function BankAccountHeader(props: BankAccountHeaderProps) {
  return (
    <Header
      {...props}
      testID={testId('bank-account-update-header')}
      backTestID={testId('bank-account-update-back-button')}
    />
  );
}
