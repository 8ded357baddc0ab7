import { useTranslation } from '#/i18n/i18n';
import { Link } from '#/quarl/old/Link';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';

export function SignupPrompt({ onClick }: { onClick: () => void }) {
  const { t } = useTranslation();
  return (
    <View margin={[3, 0, 1.5]}>
      <Text align="center">
        {t('login.newSubHeading')} <Link onClick={onClick}>{t('login.signup')}</Link>
      </Text>
    </View>
  );
}
