/*
 * Draws one product as a pressable row, with the icon disc first and the title above a translated
 * description beside it. Icon and description are looked up by the product's type, so just the
 * title is taken from the product as it is.
 */
import { TouchableOpacity } from 'react-native';
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useFocusRing } from '#/quarl/useFocusRing';
import { ProductIconDisc } from './ProductIconDisc';
import { productDescriptions, productIcons } from './productLooks';
import type { PaymentsProduct } from './supportedProducts';

type AcceptPaymentsProductListItemProps = {
  /**
   * Its type needs an entry in both productIcons and productDescriptions, since the row reads them
   * without a fallback.
   */
  product: PaymentsProduct;
  onClick: () => void;
  testID: string;
};

/** A product as a row, with what it is for. */
export function AcceptPaymentsProductListItem({
  product: { title, type },
  onClick,
  testID,
}: AcceptPaymentsProductListItemProps) {
  const { t } = useTranslation();
  const ring = useFocusRing();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={() => onClick()}
      style={ring}
      testID={testID}
    >
      <View flexDirection="row" alignItems="center" gap={2}>
        <ProductIconDisc icon={productIcons[type]} />
        <View flex={1}>
          <Text weight="bold">{title}</Text>
          <Text size="xsmall" color="shade.960">
            {t(productDescriptions[type])}
          </Text>
        </View>
      </View>
    </TouchableOpacity>
  );
}
