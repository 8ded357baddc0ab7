/*
 * Lays out the login pages: a picture behind, and over it a column that can scroll, which the
 * caller fills with the parts attached to AuthBase. The page itself leaves the status bar's height
 * free only on request, so the title part adds that inset by itself. The body deals with the
 * keyboard, and the footer with the lower edge of the screen.
 */
import type { ReactNode } from 'react';
import { type KeyboardAvoidingViewProps, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { HeaderPicture } from '#/shared/components/headers/HeaderPicture';
import { HideKeyboardOnTap } from '#/shared/components/pages/HideKeyboardOnTap';
import { KeyboardAvoidingContainer } from '#/shared/components/pages/KeyboardAvoidingContainer';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { Logo } from './Logo';

/**
 * In pixels, for screens whose lower inset is smaller or zero.
 */
const LEAST_FOOTER_MARGIN = 16;

type AuthBaseProps = {
  children: ReactNode;
  hideBackground?: boolean;
  /** The page begins below the status bar instead of running under it. */
  forceSafeAreaInset?: boolean;
};

/** The page of every screen on which somebody proves who they are. */
export function AuthBase({ children, hideBackground, forceSafeAreaInset }: AuthBaseProps) {
  const { bottom } = useSafeAreaInsets();
  // With taps persisting as 'handled', a button takes the first tap while the keyboard is open.
  // Otherwise that tap would only close the keyboard.
  return (
    <SafeAreaView
      color="background.200"
      forceInset={{ top: forceSafeAreaInset ? 'always' : 'never' }}
    >
      <StatusBar />
      <HideKeyboardOnTap>
        <View flex={1} padding={[0, 0, bottom / 12, 0]}>
          <View flex={1} backgroundColor="background.100">
            {!hideBackground && <HeaderPicture />}
            {/* Only scrolls where the page doesn't fit: on low windows and with large texts. */}
            <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
              {children}
            </ScrollView>
          </View>
        </View>
      </HideKeyboardOnTap>
    </SafeAreaView>
  );
}

/** Holds the fields, and keeps them clear of the keyboard. */
AuthBase.Body = function Body({ style, ...props }: KeyboardAvoidingViewProps) {
  // The caller may replace the behavior, but its style is laid over styles.body, so paddings that
  // it doesn't name stay.
  return <KeyboardAvoidingContainer behavior="padding" {...props} style={[styles.body, style]} />;
};

// The upper padding grows with the status bar: an inset of 47 gives 55px, and none gives 8px.
AuthBase.TitleContainer = function TitleContainer({ children }: { children: ReactNode }) {
  const { top } = useSafeAreaInsets();
  return (
    <View
      margin={[0, 4]}
      padding={[`${top + 8}px`, 0, 0]}
      minHeight={16}
      justifyContent="flex-end"
      gap={1.5}
    >
      {children}
    </View>
  );
};

AuthBase.Heading = function Heading({ children }: { children: string }) {
  return (
    <AuthBase.TitleContainer>
      <Logo />
      <Text size="xxlarge" weight="bold" accessibilityRole="header">
        {children}
      </Text>
    </AuthBase.TitleContainer>
  );
};

AuthBase.SubTitleContainer = function SubTitleContainer({ children }: { children: ReactNode }) {
  return <View margin={[0.5, 4, 0]}>{children}</View>;
};

// The larger of the two margins counts, not their sum: an inset of 34 gives 34px, and one of 0
// gives 16px.
AuthBase.Footer = function Footer({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      margin={[0, 4, `${Math.max(bottom, LEAST_FOOTER_MARGIN)}px`, 4]}
      gap={2}
      style={styles.footer}
    >
      {children}
    </View>
  );
};

/**
 * Growing lets a short page fill the window, while a longer one keeps its height and scrolls.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  footer: { flexGrow: 1 },
  // The padding keeps the button above the keyboard and the snackbars.
  body: { paddingTop: 40, paddingRight: 32, paddingBottom: 24, paddingLeft: 32 },
});
