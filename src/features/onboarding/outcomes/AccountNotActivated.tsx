/*
 * Shows the final page for a merchant whose account can't be activated, with the registered name
 * in the text and links to the terms and to support. The screen refuses to be removed, so a
 * merchant can go on to a web page but not back into the forms. Both links go through one helper,
 * which opens them in the app's own web view.
 */
import { usePreventRemove } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { constructTranslatedSentence } from '#/core/formats/text';
import { SUPPORT_URL, TERMS_AND_CONDITIONS_URL } from '#/core/urls/urls';
import { WebviewBaseUrlType } from '#/core/urls/webviewBaseUrl';
import { useActivation } from '#/features/activation/record/useActivation';
import { useTranslation } from '#/i18n/i18n';
import { Illustration } from '#/quarl/Illustration';
import { Text } from '#/quarl/old/Text';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { TouchableText } from '#/shared/components/buttons/TouchableText';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { testId } from '#/shared/theme/testIds';

/** Only Indian merchants are asked what can lead here. */
const { websiteUrl, merchantDashboard } = WebviewBaseUrlType.IN;

/** Turns a merchant away whom the company may not serve. Nothing leads back from here. */
export function AccountNotActivated() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  // The page keeps 24 px below its last line on top of the inset, so an inset of 34 gives 58. It
  // is added inline because the inset is only known while rendering.
  const { bottom } = useSafeAreaInsets();
  // The record may not be there yet. The name then falls back to an empty text, and the sentence
  // is still put together.
  const { activationData } = useActivation();

  // Holds the screen in the stack for as long as it is mounted. The empty callback drops each
  // attempt to leave, a back gesture or button included; without it the merchant could return to
  // the forms. Going forward to the web view removes nothing, so the links still work.
  usePreventRemove(true, () => {});

  // Takes a full address, so each caller joins the base and the path itself. The source it passes
  // along is this screen, for both links.
  const openPage = (url: string, title: string) =>
    navigate(RouteNames.WEBVIEW, { url, title, from: AppScreenNames.ACCOUNT_NOT_ACTIVATED });

  return (
    <SafeAreaView color="background.200">
      <StatusBar barStyle="dark-content" />
      <ScrollView contentContainerStyle={[styles.page, { paddingBottom: bottom + 24 }]}>
        <Illustration name="closedShop" width="100%" />
        <Text size="xxlarge" weight="bold" accessibilityRole="header">
          {t('activation.couldNotActivateTitle')}
        </Text>
        <Text size="large" color="shade.970">
          {constructTranslatedSentence(t('activation.couldNotActivateSubTitle1'), [
            activationData?.name?.registered ?? '',
          ])}
        </Text>
        <Text size="large" color="shade.970">
          {t('activation.couldNotActivateSubTitle2')}
          <TouchableText
            color="primary.800"
            weight="bold"
            onPress={() =>
              openPage(`${websiteUrl}${TERMS_AND_CONDITIONS_URL}`, 'Terms & Conditions')
            }
            testID={testId('terms-of-service-button')}
          >
            {t('activation.termsOfService')}
          </TouchableText>
        </Text>
        <Text size="large" color="shade.970">
          {t('activation.couldNotActivateSubTitle3')}
          <TouchableText
            color="primary.800"
            weight="bold"
            onPress={() => openPage(`${merchantDashboard}${SUPPORT_URL}`, t('settings.support'))}
            testID={testId('contact-us-button')}
          >
            {t('activation.contactUs')}
          </TouchableText>
        </Text>
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * Growing to the full height centres a short text, while a long one or large type can still
 * scroll.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', gap: 24, paddingHorizontal: 24, paddingTop: 24 },
});
