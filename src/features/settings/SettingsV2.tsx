/*
 * Draws the settings as the user's card, the product groups, the links and the version, with a
 * help widget over them. Scroll events go to `useHelpScroll`, whose answer tells the widget
 * whether to stand expanded. What lies below the user's card waits until the permitted settings
 * are known.
 */
import { StyleSheet } from 'react-native';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { View } from '#/quarl/old/View';
import { HelpWidget } from '#/shared/components/buttons/HelpWidget';
import { useHelpScroll } from '#/shared/components/buttons/useHelpScroll';
import { PageScrollView } from '#/shared/components/pages/PageScrollView';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { AppVersion } from './AppVersion';
import { ProductsSection } from './groups/ProductsSection';
import { useSettingsAllowed } from './groups/useSettingsAllowed';
import { LinksSection } from './LinksSection';
import { UserInfoV2 } from './merchant/UserInfoV2';
import { SettingsHeader } from './SettingsHeader';

/**
 * Shared by the header and the help widget, so that both go by the same screen name.
 */
const screen = AppScreenNames.SETTINGS_V2;

/** The settings in groups, each with a screen of its own. */
export function SettingsV2() {
  const hasSupport = useFeatureGate('settings.links.support');
  const { settingsList, settingsLoading } = useSettingsAllowed();
  const { onScroll, buttonExpanded } = useHelpScroll();

  // Drawing the links before the list is known would make them jump down once the products appear
  // above them. A list that turns out empty leaves out only the products section; the links and
  // the version are still drawn.
  return (
    <SafeAreaView color="background.200">
      <SettingsHeader screen={screen} />
      <View flex={1} backgroundColor="background.400">
        <PageScrollView
          onScroll={onScroll}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          <UserInfoV2 />
          {!settingsLoading && (
            <>
              {settingsList.length > 0 && <ProductsSection settingsList={settingsList} />}
              <LinksSection hasSupport={hasSupport} />
              <AppVersion />
            </>
          )}
        </PageScrollView>
      </View>
      <HelpWidget screen={screen} expand={buttonExpanded} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  // The version stands above the help button.
  content: { padding: 16, paddingBottom: 40, gap: 16 },
});
