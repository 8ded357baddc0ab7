import { StyleSheet } from 'react-native';
import type { AppScreenName } from '#/core/analytics/screenNames';
import { SettingsPage, type SettingsPageProps } from '#/features/settings/SettingsPage';
import { HelpWidget } from '#/shared/components/buttons/HelpWidget';
import { useHelpScroll } from '#/shared/components/buttons/useHelpScroll';
import { CardPositionContext, useScroll } from '#/shared/settingsCards/useScroll';

type GroupPageProps = Omit<
  SettingsPageProps,
  'backScreen' | 'scrollViewRef' | 'onScroll' | 'contentContainerStyle' | 'helpButton'
> & {
  screen: AppScreenName;
  /** What analytics takes the press of Back to belong to, if not this screen. */
  backScreen?: AppScreenName;
  /** The card that the page opens at. */
  scrollToCard?: string;
};

/**
 * The screen of one group of settings. The cards lie directly in what scrolls, which their
 * positions count from.
 */
export function GroupPage(props: GroupPageProps) {
  const { screen, backScreen = screen, scrollToCard, ...pageProps } = props;
  const { onScroll, buttonExpanded } = useHelpScroll();
  const { scrollViewRef, setCardPosition } = useScroll(scrollToCard);
  return (
    <CardPositionContext value={setCardPosition}>
      <SettingsPage
        {...pageProps}
        backScreen={backScreen}
        scrollViewRef={scrollViewRef}
        onScroll={onScroll}
        contentContainerStyle={styles.cards}
        helpButton={<HelpWidget screen={screen} expand={buttonExpanded} />}
      />
    </CardPositionContext>
  );
}

const styles = StyleSheet.create({
  // The last card ends above the help button.
  cards: { gap: 8, paddingTop: 8, paddingBottom: 80 },
});
