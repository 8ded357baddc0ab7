import { type FlatListProps, useWindowDimensions } from 'react-native';
import { View } from '#/quarl/old/View';
import { testId } from '#/shared/theme/testIds';
import { CardShimmer } from './CardShimmer';
import { ListItemShimmer } from './ListItemShimmer';
import { PlatformFlatList } from './PlatformFlatList';

type FlatListShimmerProps = Partial<FlatListProps<number>> & {
  count?: number;
  /** "widget" draws cards as the home screen has them, anything else rows. */
  type?: 'widget';
};

function WidgetShimmer() {
  const { width } = useWindowDimensions();
  return (
    <View margin={[2, 0, 0]} testID={testId('home-widget-loading')}>
      <CardShimmer width={width} height={230} />
    </View>
  );
}

export function FlatListShimmer({ count = 10, type, ...listProps }: FlatListShimmerProps) {
  return (
    <PlatformFlatList
      {...listProps}
      data={Array.from({ length: count }, (_, index) => index)}
      keyExtractor={String}
      renderItem={() => (type === 'widget' ? <WidgetShimmer /> : <ListItemShimmer />)}
    />
  );
}
