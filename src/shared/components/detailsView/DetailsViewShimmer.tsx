import { View } from '#/quarl/old/View';
import { CardShimmer } from '../placeholders/CardShimmer';
import { Shimmer } from '../placeholders/Shimmer';

const wholeWidth = { width: '100%' } as const;
const rounded = { borderRadius: 2 };

/** Stands for the body of a payment's or payment link's details. */
export function DetailsViewShimmer() {
  return (
    <View>
      <CardShimmer height={328} style={wholeWidth} />
      <View margin={[2, 0, 1.5]}>
        <Shimmer width={153} height={16} style={rounded} />
      </View>
      <CardShimmer height={70} style={wholeWidth} />
      <View margin={[4, 0, 1.5]}>
        <Shimmer width={153} height={16} style={rounded} />
      </View>
      <CardShimmer height={76} style={wholeWidth} />
    </View>
  );
}
