/*
 * Puts the loading placeholders next to each other, from single blocks and lines of text to rows,
 * widgets, cards and a details view. Nothing here keeps state or loads data, so they stay up for
 * as long as the section is mounted. The two StyledCards hold real text and show the shadowed and
 * the bordered look.
 */
import { Text } from '#/quarl/old/Text';
import { Skeleton } from '#/quarl/Skeleton';
import { DetailsViewShimmer } from '#/shared/components/detailsView/DetailsViewShimmer';
import { CardShimmer } from '#/shared/components/placeholders/CardShimmer';
import { FlatListShimmer } from '#/shared/components/placeholders/FlatListShimmer';
import { Shimmer } from '#/shared/components/placeholders/Shimmer';
import { StyledCard } from '#/shared/components/StyledCard';
import { Example } from '../Example';

/**
 * The example on dark ground passes its own colours, where the first example relies on the
 * defaults of Shimmer. The Skeleton widths are shares of the container, 40% and 65%, so the two
 * lines differ in length on any screen.
 */
export default function Shimmers() {
  return (
    <>
      <Example title="Blocks, one of them reversed">
        <Shimmer />
        <Shimmer reverse width={100} height={40} />
      </Example>
      <Example title="Lines of text" direction="column">
        <Skeleton width="40%" height={16} />
        <Skeleton width="65%" height={12} />
      </Example>
      <Example title="On dark ground" isDark>
        <Shimmer colorShimmer={['#262f47', '#394159', '#262f47']} />
      </Example>
      <Example title="Rows" direction="column">
        <FlatListShimmer count={3} />
      </Example>
      <Example title="Widgets" direction="column">
        <FlatListShimmer count={1} type="widget" />
      </Example>
      <Example title="Cards" direction="column">
        <CardShimmer height={60} />
        <StyledCard style={{ padding: 16 }}>
          <Text>Shadowed</Text>
        </StyledCard>
        <StyledCard variant="bordered" style={{ padding: 16 }}>
          <Text>Bordered</Text>
        </StyledCard>
      </Example>
      <Example title="Details" direction="column">
        <DetailsViewShimmer />
      </Example>
    </>
  );
}
