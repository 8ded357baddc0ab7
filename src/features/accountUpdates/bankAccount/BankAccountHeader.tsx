import { UpdateHeader } from '#/features/accountUpdates/UpdateHeader';
import { testId } from '#/shared/theme/testIds';

type BankAccountHeaderProps = { title: string; onBack: () => void };

export function BankAccountHeader(props: BankAccountHeaderProps) {
  return (
    <UpdateHeader
      {...props}
      testID={testId('bank-account-update-header')}
      backTestID={testId('bank-account-update-back-button')}
    />
  );
}
