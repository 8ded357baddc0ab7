/*
 * Draws the loading screen and, when the auth context supplies a retry function and no snackbar is
 * visible, lays a retry button over it. Pressing the button calls that function; the component
 * keeps no state of its own.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAuthContext } from '#/features/auth/session/AuthContext';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { AppLoading } from './AppLoading';

/** Shown while the stored session is checked. */
export function SessionLoading() {
  const { t } = useTranslation();
  // The button sits 32 above the bottom inset, so an inset of 34 puts it 66 from the edge.
  const { bottom } = useSafeAreaInsets();
  const { retryUserCheck } = useAuthContext();
  const { isVisible } = useSnackbar();
  // The snackbar that offers a retry goes away by itself; this button stays.
  const canRetry = retryUserCheck && !isVisible;

  return (
    <AppLoading>
      {canRetry && (
        <View style={[styles.retry, { bottom: bottom + 32 }]}>
          <Button block variantColor="light" onClick={retryUserCheck}>
            {t('snackbars.retry')}
          </Button>
        </View>
      )}
    </AppLoading>
  );
}

const styles = StyleSheet.create({
  retry: { position: 'absolute', left: 24, right: 24 },
});
