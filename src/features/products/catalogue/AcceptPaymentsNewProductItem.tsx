/*
 * Shows one product as a highlighted, pressable card with a badge, and reports a view when it
 * appears. Title, description and type come from the parent, which also decides what a press does;
 * the type serves only to look up the icon. Nothing drawn here depends on the view report.
 */
import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { CORNER } from '#/quarl/themes';
import { useFocusRing } from '#/quarl/useFocusRing';
import { sendRequest } from '#/shared/requests/sendRequest';
import { testId } from '#/shared/theme/testIds';
import { NEW_LAUNCH_PRODUCT_VIEW_UPDATE } from './documents';
import { ProductIconDisc } from './ProductIconDisc';
import { productIcons } from './productLooks';
import type { PaymentsProduct } from './supportedProducts';

type AcceptPaymentsNewProductItemProps = { product: PaymentsProduct; onClick: () => void };

/** Puts a product that the company has just launched before the others. */
export function AcceptPaymentsNewProductItem({
  product: { title, description, type },
  onClick,
}: AcceptPaymentsNewProductItemProps) {
  const { t } = useTranslation();
  const client = useApolloClient();
  // Goes last into the style of the touchable, so where the two set the same property, the ring
  // wins over the corners.
  const ring = useFocusRing();

  // Depends on the client alone, so a view counts once per mount and not again when the card is
  // redrawn or gets another product. The request has no variables and doesn't say which product
  // was seen.
  useEffect(() => {
    // The company counts views; one that gets lost is no loss to the merchant.
    sendRequest(client, NEW_LAUNCH_PRODUCT_VIEW_UPDATE, {});
  }, [client]);

  // The press is wrapped so that the parent's handler gets no event object.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={() => onClick()}
      style={[styles.corners, ring]}
      testID={testId('accept-payments-new-product-item')}
    >
      <View
        flexDirection="row"
        alignItems="center"
        gap={2}
        padding={2.25}
        backgroundColor="positive.900"
        style={styles.corners}
      >
        <ProductIconDisc icon={productIcons[type]} color="tone.940" iconColor="background.100" />
        <View flex={1}>
          <View flexDirection="row" alignItems="center" gap={1}>
            <Text
              size="large"
              weight="bold"
              color="background.100"
              maxLines={1}
              style={styles.title}
            >
              {title}
            </Text>
            <View padding={[0, 0.5]} backgroundColor="shade.950" style={styles.badge}>
              <Text size="xxsmall" weight="bold" color="background.100">
                {t('acceptPaymentsProducts.newProductItemLabel')}
              </Text>
            </View>
          </View>
          <Text size="xsmall" color="background.100" maxLines={2}>
            {description}
          </Text>
        </View>
      </View>
    </TouchableOpacity>
  );
}

/**
 * The corners go on both layers: the inner one rounds the coloured background, the outer one gives
 * the touchable around it the same shape. The title takes the free width and is cut to one line,
 * which leaves the badge its room beside a long name.
 */
const styles = StyleSheet.create({
  corners: { borderRadius: CORNER },
  title: { flex: 1 },
  badge: { borderRadius: 2 },
});
