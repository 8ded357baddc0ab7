/*
 * Draws a description with a preview link on a dark band, and below it the handle with its share
 * button, lying half on the dark and half on what follows. It keeps no state: slug, text and fade
 * time come from the parent, and both presses go back to it.
 */
import { StyleSheet } from 'react-native';
import { PaymentHandleElevatedView } from '#/features/products/handle/PaymentHandleElevatedView';
import { useTranslation } from '#/i18n/i18n';
import { FadeIn } from '#/platform/motion/FadeIn';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { DarkBackgroundContainer } from '#/shared/components/pages/DarkBackgroundContainer';
import { testId } from '#/shared/theme/testIds';

interface HandleBandProps {
  paymentHandleSlug: string;
  /**
   * Stands before the preview link in the same run of text, so the two wrap together.
   */
  description: string;
  /** In ms; 0 for a handle that has been there from the start. */
  fadeDuration: number;
  /**
   * Runs on a press on the link's words alone, not on the description before them.
   */
  onPreview: () => void;
  onShare: () => void;
}

/** Goes on from Home's dark header; the handle lies over its lower edge. */
export function HandleBand(props: HandleBandProps) {
  const { paymentHandleSlug, description, fadeDuration, onPreview, onShare } = props;
  const { t } = useTranslation();
  return (
    <>
      <DarkBackgroundContainer padding={[0, 2, 2]}>
        <Text
          size="xsmall"
          weight="bold"
          color="light.900"
          testID={testId('ph-widget-description')}
        >
          {description}{' '}
          <Text
            underline
            color="primary.500"
            onPress={onPreview}
            style={styles.link}
            testID={testId('ph-widget-preview-link')}
          >
            {t('paymentHandle.preview')}
          </Text>
        </Text>
      </DarkBackgroundContainer>
      <View>
        <DarkBackgroundContainer style={styles.upperHalf} />
        <FadeIn duration={fadeDuration}>
          <View style={styles.card} testID={testId('payment-handle-input-animated-view')}>
            <PaymentHandleElevatedView
              value={paymentHandleSlug}
              buttonText={t('paymentHandle.share')}
              onClickButton={onShare}
              testID={testId('ph-text-input-home')}
            />
          </View>
        </FadeIn>
      </View>
    </>
  );
}

/**
 * The dark half is positioned absolutely, so it takes no room and the card alone sets the height.
 * With a card 60 high, the dark ends at 30. The card comes later in the tree and is therefore
 * drawn on top.
 */
const styles = StyleSheet.create({
  upperHalf: { position: 'absolute', top: 0, width: '100%', height: '50%' },
  card: { marginHorizontal: 18 },
  // Fingers need more than the letters; the line stays as high as its text.
  link: { paddingVertical: 12 },
});
