/*
 * Fills a route with a notice and one button that leads out of it. With history the button goes
 * back; without it, going back would lead nowhere, so it switches the whole stack to 'login'
 * instead.
 */
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import { useNavigationContext } from '#/routes/NavigationContext';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { NotBuiltNotice } from '#/shared/components/NotBuiltNotice';
import { SafeAreaView } from '#/shared/components/SafeAreaView';

/** A route whose screen is still to come, with a way back for whoever ends up there. */
export function NotBuiltYet() {
  const { canGoBack, goBack } = useAppNavigation();
  const { setStack } = useNavigationContext();

  return (
    <SafeAreaView color="background.200">
      <NotBuiltNotice />
      <View padding={3}>
        {canGoBack() ? (
          <Button block variant="secondary" onClick={goBack}>
            Go back
          </Button>
        ) : (
          <Button block variant="secondary" onClick={() => setStack('login')}>
            Go to login
          </Button>
        )}
      </View>
    </SafeAreaView>
  );
}
