/*
 * Renders a line with a link that swaps the navigation to the login stack. The press goes through
 * the tracker handed in, so it counts for the page that shows the line, be it Signup or
 * CreatePassword.
 */
import type { Tracker } from '#/core/analytics/createTracker';
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import { useNavigationContext } from '#/routes/NavigationContext';
import { LinkLine } from '#/shared/components/rows/LinkLine';
import { testId } from '#/shared/theme/testIds';

/** The way to the login for whoever has an account. */
export function LoginPrompt({ track }: { track: Tracker }) {
  const { t } = useTranslation();
  const { setStack } = useNavigationContext();

  function openLogin() {
    track('Login', 'Clicked');
    setStack('login');
  }

  return (
    <View margin={[3, 0, 1.5]}>
      <LinkLine
        text={t('signup.accountExistsText')}
        link={t('signup.login')}
        onClick={openLogin}
        isCentred
        testID={testId('signup-login-button')}
      />
    </View>
  );
}
