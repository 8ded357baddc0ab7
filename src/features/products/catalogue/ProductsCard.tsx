/*
 * Draws one card of the catalogue: a caption, a picture and a pressable row for each product. A
 * row is given just the product's type, from which it finds its icon and texts in `entryLooks`. A
 * press travels back through a closure that holds the whole product, so the row needs no knowledge
 * of it. Nothing is kept in state here; what a press leads to is up to the owner of the card.
 */
import { Fragment } from 'react';
import { TouchableOpacity } from 'react-native';
import { useTranslation } from '#/i18n/i18n';
import { Caption } from '#/quarl/Caption';
import { Illustration, type IllustrationName } from '#/quarl/Illustration';
import { Card } from '#/quarl/old/Card';
import { Divider } from '#/quarl/old/Divider';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useFocusRing } from '#/quarl/useFocusRing';
import { testId } from '#/shared/theme/testIds';
import { entryLooks, type ProductEntry } from './productCards';

type ProductRowProps = { type: ProductEntry['type']; onClick: () => void };

function ProductRow({ type, onClick }: ProductRowProps) {
  const { t } = useTranslation();
  const ring = useFocusRing();
  // `title` and `description` are translation keys, not texts, so both go through `t` before they
  // are drawn.
  const { icon: Icon, title, description } = entryLooks[type];
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={() => onClick()}
      style={ring}
      testID={testId(`product-item-btn-${type}`)}
    >
      <View flexDirection="row" gap={1.5}>
        <View padding={[0.25, 0, 0]}>
          <Icon fill="shade.950" />
        </View>
        <View flex={1} gap={0.25}>
          <Text size="large" weight="bold">
            {t(title)}
          </Text>
          <Text size="small" color="shade.960">
            {t(description)}
          </Text>
        </View>
      </View>
    </TouchableOpacity>
  );
}

type ProductsCardProps = {
  title: string;
  picture: IllustrationName;
  /**
   * Types must differ within one list, because the type is the React key of its row.
   */
  products: readonly ProductEntry[];
  onProductClick: (product: ProductEntry) => void;
  testID: string;
};

export function ProductsCard({
  title,
  picture,
  products,
  onProductClick,
  testID,
}: ProductsCardProps) {
  // A divider stands before each row but the first, so three products get two dividers and a
  // single one gets none.
  return (
    <Card gap={2} testID={testID}>
      <Caption>{title}</Caption>
      <View testID={testId('product-card-image')}>
        <Illustration name={picture} width="100%" />
      </View>
      {products.map((product, index) => (
        <Fragment key={product.type}>
          {index > 0 && <Divider />}
          <ProductRow type={product.type} onClick={() => onProductClick(product)} />
        </Fragment>
      ))}
    </Card>
  );
}
