/*
 * Fills the space it is given with a centred, translated notice that the account is not activated.
 * It takes no props and offers no action.
 */
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import { EmptyState } from '#/shared/components/placeholders/EmptyState';
import { testId } from '#/shared/theme/testIds';

export function AccountNotActivatedScreen() {
  const { t } = useTranslation();
  return (
    <View flex={1} justifyContent="center">
      <EmptyState
        picture="document"
        title={t('home.accountNotActivatedTitle')}
        description={t('home.accountNotActivatedDescription')}
        testID={testId('account-not-activated-epos')}
      />
    </View>
  );
}
