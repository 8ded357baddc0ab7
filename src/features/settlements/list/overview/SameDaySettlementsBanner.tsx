/*
 * Promotes same-day settlements with a short text, a button that opens a web page inside the app,
 * and a close button. It reports to analytics when it appears and when the button is pressed. It
 * doesn't hide itself: closing only calls onClose, and the parent has to remember the choice and
 * stop rendering it.
 */
import { useEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { SETTLEMENTS_KNOW_MORE_URL } from '#/core/urls/urls';
import { useWebviewBaseUrl, WebviewBaseUrlEnum } from '#/core/urls/webviewBaseUrl';
import { trackExperiment } from '#/features/settlements/list/trackSettlements';
import { useTranslation } from '#/i18n/i18n';
import { Box } from '#/quarl/Box';
import { IconButton } from '#/quarl/IconButton';
import { CloseIcon } from '#/quarl/icons/Close';
import { FlashIcon } from '#/quarl/icons/Flash';
import { NightBackground } from '#/quarl/NightBackground';
import { Text } from '#/quarl/Text';
import { useFocusRing } from '#/quarl/useFocusRing';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { useIsLowWindow } from '#/shared/components/pages/useIsLowWindow';
import { testId } from '#/shared/theme/testIds';

/** Offers the merchant to have money on the day on which it comes in. */
export function SameDaySettlementsBanner({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  // The site's address comes from a hook, so it has to be read here during rendering and not in
  // the press handler.
  const websiteUrl = useWebviewBaseUrl(WebviewBaseUrlEnum.WEBSITE_URL);
  // Stands last in the button's style array, so that its values win over the button's own.
  const ring = useFocusRing();
  const isLow = useIsLowWindow();

  // The empty dependency list ties the report to mounting, so a new render doesn't send it again.
  // The arrow hands its result to React, which would take a returned function for a cleanup; this
  // works because trackExperiment returns nothing.
  useEffect(() => trackExperiment('V1', 'Settlement Same Day Settlement Banner', 'Displayed'), []);

  // Both button texts and the page title are independent of this handler, which needs only the
  // base address and the navigation from above.
  const handleKnowMore = () => {
    // The two parts of the address are joined as they are, so a slash between them has to come
    // from one of the two. The origin is passed along as the settlements screen.
    navigate(RouteNames.WEBVIEW, {
      url: `${websiteUrl}${SETTLEMENTS_KNOW_MORE_URL}`,
      title: 'Settlements',
      from: AppScreenNames.SETTLEMENTS,
    });
    trackExperiment('V1', 'Know More', 'Clicked');
  };

  // The background comes first so that the content is painted over it, and the close button comes
  // last so that it lies on top of the text and takes the touches in its corner.
  return (
    <Box margin={[isLow ? 'spacing.3' : 'spacing.4', 'spacing.5', 'spacing.0']} style={styles.card}>
      <NightBackground />
      <Box padding={['spacing.3', 'spacing.5']} gap="spacing.2">
        <Box flexDirection="row" alignItems="center" gap="spacing.3" style={styles.title}>
          <Box
            padding="spacing.1"
            borderRadius={9}
            backgroundColor="surface.background.level2.lowContrast"
          >
            <FlashIcon size="xsmall" color="surface.text.normal.lowContrast" />
          </Box>
          <Text weight="bold" contrast="high" style={styles.titleText}>
            {t('settlements.sameDaySettlementsBannerHeader')}
          </Text>
        </Box>
        <Text size="small" type="subdued" contrast="high">
          {t('settlements.sameDaySettlementsBannerDescription')}
        </Text>
        <Box
          flexDirection="row"
          flexWrap="wrap"
          alignItems="center"
          justifyContent="space-between"
          gap="spacing.3"
        >
          <Text size="small" contrast="high">
            {t('settlements.sameDaySettlementsHelpText')}
          </Text>
          <Pressable
            accessibilityRole="button"
            hitSlop={6}
            onPress={handleKnowMore}
            style={({ pressed }) => [styles.button, pressed && styles.pressed, ring]}
          >
            <Text size="small" weight="bold" color="action.text.link.default">
              {t('settlements.sameDaySettlementsButtonText')}
            </Text>
          </Pressable>
        </Box>
      </Box>
      <Box position="absolute" top="4px" right="4px">
        <IconButton
          icon={CloseIcon}
          contrast="high"
          accessibilityLabel="Close"
          onClick={onClose}
          testID={testId('close-button')}
        />
      </Box>
    </Box>
  );
}

/**
 * The hidden overflow clips the background to the card's round corners. The button is at least 32
 * high, and its hitSlop of 6 above and below makes that 44 to the finger.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 8, overflow: 'hidden' },
  // The close button stands beside it.
  title: { paddingRight: 32 },
  titleText: { flexShrink: 1 },
  button: {
    minHeight: 32,
    justifyContent: 'center',
    borderRadius: 2,
    paddingHorizontal: 14,
    backgroundColor: '#FFFFFF',
  },
  pressed: { opacity: 0.7 },
});
