import { ChevronLeft } from '#/quarl/icons/ChevronLeft';
import { Header } from '#/shared/components/Header';
import { TouchableIcon } from '#/shared/components/TouchableIcon';
import { testId } from '#/shared/theme/testIds';

type BankAccountHeaderProps = { title: string; onBack: () => void };

export function BankAccountHeader({ title, onBack }: BankAccountHeaderProps) {
  return (
    <Header
      title={title}
      testID={testId('bank-account-update-header')}
      left={
        <TouchableIcon
          name={ChevronLeft}
          size="large"
          fill="shade.800"
          accessibilityLabel="Back"
          onClick={onBack}
          testID={testId('bank-account-update-back-button')}
        />
      }
    />
  );
}
