import { useTranslation } from '#/i18n/i18n';
import { EmptyState } from '#/shared/components/placeholders/EmptyState';
import { testId } from '#/shared/theme/testIds';
import { EPOSContentContainer } from './EPOSContentContainer';

export function AccountNotActivatedScreen() {
  const { t } = useTranslation();
  return (
    <EPOSContentContainer flex={1} justifyContent="center">
      <EmptyState
        picture="document"
        title={t('home.accountNotActivatedTitle')}
        description={t('home.accountNotActivatedDescription')}
        testID={testId('account-not-activated-epos')}
      />
    </EPOSContentContainer>
  );
}
