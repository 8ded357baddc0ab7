/*
 * Shows a line that invites new users to sign up; where its link leads is up to the caller's
 * onClick.
 */
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import { LinkLine } from '#/shared/components/rows/LinkLine';

export function SignupPrompt({ onClick }: { onClick: () => void }) {
  const { t } = useTranslation();
  return (
    <View margin={[3, 0, 1.5]}>
      <LinkLine
        text={t('login.newSubHeading')}
        link={t('login.signup')}
        onClick={onClick}
        isCentred
      />
    </View>
  );
}
