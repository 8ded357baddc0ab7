import { StyleSheet } from 'react-native';
import type { AppScreenName } from '#/core/analytics/screenNames';
import { SettingsPage, type SettingsPageProps } from '#/features/settings/SettingsPage';
import { HelpWidget } from '#/shared/components/buttons/HelpWidget';
import { useHelpScroll } from '#/shared/components/buttons/useHelpScroll';

type GroupPageProps = Omit<
  SettingsPageProps,
  'backScreen' | 'onScroll' | 'contentContainerStyle' | 'helpButton'
> & {
  screen: AppScreenName;
  /** What analytics takes the press of Back to belong to, if not this screen. */
  backScreen?: AppScreenName;
};

/**
 * The screen of one group of settings. The cards lie directly in what scrolls, which their
 * positions count from.
 */
export function GroupPage({ screen, backScreen = screen, ...pageProps }: GroupPageProps) {
  const { onScroll, buttonExpanded } = useHelpScroll();
  return (
    <SettingsPage
      {...pageProps}
      backScreen={backScreen}
      onScroll={onScroll}
      contentContainerStyle={styles.cards}
      helpButton={<HelpWidget screen={screen} expand={buttonExpanded} />}
    />
  );
}

const styles = StyleSheet.create({
  // The last card ends above the help button.
  cards: { gap: 8, paddingTop: 8, paddingBottom: 80 },
});
