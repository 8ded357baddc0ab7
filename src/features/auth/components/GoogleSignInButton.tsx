/*
 * Draws the button that starts a Google sign-in, with the sign-in itself left to the caller's
 * onClick. Whether Google can be used is settled once, when the module loads, and a build without
 * a web client id keeps the button visible but disabled.
 */
import { Pressable, StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { GoogleSignInOptions } from '#/core/signIn/GoogleSignInOptions';
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import { useFocusRing } from '#/quarl/useFocusRing';
import { testId } from '#/shared/theme/testIds';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

type GoogleSignInButtonProps = {
  onClick: () => void;
  disabled?: boolean;
  title?: string;
};

/** Without a client id in its build, an iPhone ends the app that asks for a Google account. */
const isOffered = Boolean(GoogleSignInOptions.webClientId);

/**
 * The title falls back to the translated text only when it is missing; an empty string would be
 * shown as it is.
 */
export function GoogleSignInButton({ onClick, title, ...props }: GoogleSignInButtonProps) {
  const { t } = useTranslation();
  const theme = useTheme();
  const ring = useFocusRing();
  // The caller can disable the button but can't enable it against the build: disabled={false}
  // without a client id still gives true.
  const disabled = props.disabled || !isOffered;
  // Fills the button both while it is pressed and while it is disabled; the border and text
  // colours tell the two apart.
  const paleBlue = getColor(theme, 'primary.920');
  const borderColor = getColor(theme, disabled ? 'primary.500' : 'primary.900');

  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabled}
      onPress={onClick}
      style={({ pressed }) => [
        styles.button,
        ring,
        { borderColor, backgroundColor: pressed || disabled ? paleBlue : 'transparent' },
      ]}
      testID={testId('google-login-button')}
    >
      <GoogleMark />
      <Text size="medium" weight="bold" color={disabled ? 'primary.940' : 'primary.800'}>
        {title ?? t('login.loginButtonGoogle')}
      </Text>
    </Pressable>
  );
}

/**
 * Hidden from screen readers, because the text beside it already names the button. The view box is
 * as large as the picture, 18 by 18, so the paths are drawn unscaled.
 */
function GoogleMark() {
  return (
    <Svg width={18} height={18} viewBox="0 0 18 18" aria-hidden>
      <Path
        fill="#EA4335"
        d="M9 3.58c1.32 0 2.51.45 3.44 1.35l2.58-2.59A9 9 0 0 0 .96 4.96l3 2.33A5.36 5.36 0 0 1 9 3.58z"
      />
      <Path
        fill="#4285F4"
        d="M17.64 9.2c0-.63-.06-1.25-.16-1.84H9v3.49h4.84a4.14 4.14 0 0 1-1.8 2.71v2.26h2.92a8.78 8.78 0 0 0 2.68-6.62z"
      />
      <Path
        fill="#FBBC05"
        d="M3.96 10.71a5.41 5.41 0 0 1 0-3.42V4.96H.96a9 9 0 0 0 0 8.08l3-2.33z"
      />
      <Path
        fill="#34A853"
        d="M9 18c2.43 0 4.47-.8 5.96-2.18l-2.91-2.26A5.43 5.43 0 0 1 3.96 10.7h-3v2.34A9 9 0 0 0 9 18z"
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 40,
    borderWidth: 1,
    borderRadius: 2,
  },
});
