/*
 * Draws the settings' first card: the logo, the registered name and an id that can be copied, then
 * the button for changing the merchant. useMerchantDetails gives no merchant while the record is
 * on its way, and shimmers hold the place of name and id. Once loading has ended without a record
 * it gives an empty object, so the card still shows the id under an empty name. The switch button
 * stands outside that choice, and so doesn't wait for the record.
 */
import { Pressable, StyleSheet } from 'react-native';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { Copy } from '#/quarl/icons/Copy';
import { Button } from '#/quarl/old/Button';
import { Card } from '#/quarl/old/Card';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useFocusRing } from '#/quarl/useFocusRing';
import { Shimmer } from '#/shared/components/placeholders/Shimmer';
import { testId } from '#/shared/theme/testIds';
import { MerchantLogo } from './MerchantLogo';
import { SwitchMerchantButton } from './SwitchMerchantButton';
import { useMerchantDetails } from './useMerchantDetails';

const screen = AppScreenNames.SETTINGS;

/** The card with the merchant's name and id above the settings. */
export function MerchantCard() {
  // Pressing the id and pressing the icon both run this one copyMerchantId, so either way the same
  // event goes out, with the screen passed here.
  const { merchantId, merchant, copyMerchantId } = useMerchantDetails(screen);
  const ring = useFocusRing();

  return (
    <Card flexDirection="row" alignItems="center" gap={1.5}>
      <MerchantLogo merchant={merchant} />
      {merchant ? (
        <View flex={1}>
          <Text size="xlarge" weight="bold" maxLines={1}>
            {merchant.name?.registered}
          </Text>
          <View flexDirection="row" alignItems="center">
            <Pressable
              accessibilityRole="button"
              hitSlop={4}
              onPress={copyMerchantId}
              style={[styles.id, ring]}
            >
              <Text size="small" color="shade.960">
                {merchantId}
              </Text>
            </Pressable>
            <Button
              variant="tertiary"
              size="small"
              icon={Copy}
              accessibilityLabel="Copy merchant ID"
              onClick={copyMerchantId}
              testID={testId('user-info-copy-button')}
            />
          </View>
        </View>
      ) : (
        <View flex={1} gap={1}>
          <Shimmer width={80} height={20} />
          <Shimmer width={100} height={10} />
        </View>
      )}
      <SwitchMerchantButton screen={screen} testID={testId('user-info-button')} />
    </Card>
  );
}

/** As high as the button beside it, which does the same. */
const styles = StyleSheet.create({ id: { justifyContent: 'center', minHeight: 36 } });
