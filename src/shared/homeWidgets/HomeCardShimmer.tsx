import { useWindowDimensions } from 'react-native';
import { View } from '#/quarl/old/View';
import { Shimmer } from '#/shared/components/placeholders/Shimmer';
import { testId } from '#/shared/theme/testIds';
import { HomeCard } from './HomeCard';

/** Stands in for a card of the home screen until it is known which come. */
export function HomeCardShimmer() {
  const { width } = useWindowDimensions();
  return (
    <HomeCard testID={testId('home-widget-loading')}>
      <View height="198px" gap={2}>
        <Shimmer width={120} height={14} />
        <Shimmer width={width - 64} height={168} />
      </View>
    </HomeCard>
  );
}
