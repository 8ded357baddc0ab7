import { View } from '#/quarl/old/View';
import { Shimmer } from '../placeholders/Shimmer';
import { Section } from './Section';

/** Around a bar as high as small letters, up to the height of their line. */
const inLine = { marginVertical: 3 };
const inAccordion = { marginVertical: 6 };

function FactShimmer() {
  return (
    <Section.ListItem>
      <View height={5} justifyContent="space-around">
        <Shimmer width={84} height={12} />
        <Shimmer width={168} height={14} />
      </View>
    </Section.ListItem>
  );
}

/** Stands for the body of a payment's or payment link's details. */
export function DetailsViewShimmer() {
  return (
    <Section>
      <Section.List>
        <FactShimmer />
        <FactShimmer />
        <Shimmer width={176} height={12} style={inAccordion} />
      </Section.List>
      <View margin={[3, 0, 1, 1]}>
        <Shimmer width={126} height={12} style={inLine} />
      </View>
      <Section.List>
        <FactShimmer />
        <FactShimmer />
      </Section.List>
    </Section>
  );
}
