/*
 * Shows the buttons below a payment link, for duplicating and for sharing it. Each has its own
 * feature gate, and the footer goes away if neither is left. What a press does is up to the
 * caller.
 */
import { StyleSheet } from 'react-native';
import { useFeatureGates } from '#/core/gates/FeatureGate';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import { ScreenFooter } from '#/shared/components/pages/ScreenFooter';
import { testId } from '#/shared/theme/testIds';

interface LinkFooterProps {
  /**
   * Counts for sharing only. A link that is paid or cancelled can still serve as the model for a
   * new one.
   */
  isPayable: boolean;
  onDuplicate: () => void;
  onShare: () => void;
}

export function LinkFooter({ isPayable, onDuplicate, onShare }: LinkFooterProps) {
  const { t } = useTranslation();
  const mayUse = useFeatureGates();
  const canDuplicate = mayUse('paymentLink.duplicate');
  // Both have to hold: there is no use in sharing a link that takes no more money, whatever the
  // gate says.
  const canShare = isPayable && mayUse('paymentLink.share');
  // Comes after the hooks, which have to run in each render. Without it, an empty bar would stay
  // on the screen.
  if (!canDuplicate && !canShare) return null;

  return (
    <ScreenFooter>
      <View flexDirection="row" gap={1}>
        {canDuplicate && (
          <View style={styles.button}>
            <Button
              variant="secondary"
              size="large"
              block
              onClick={onDuplicate}
              testID={testId('pl-details-duplicate-btn')}
            >
              {t('paymentLinkDetailsView.duplicateLinkButtonText')}
            </Button>
          </View>
        )}
        {canShare && (
          <View style={styles.button}>
            <Button
              size="large"
              block
              onClick={onShare}
              testID={testId('pl-details-sharelink-btn')}
            >
              {t('paymentLinkDetailsView.shareLink')}
            </Button>
          </View>
        )}
      </View>
    </ScreenFooter>
  );
}

// On narrow screens, halves would be too small for the longer label.
const styles = StyleSheet.create({ button: { flexGrow: 1, flexShrink: 1 } });
