import { NIGHT_SHIMMER } from '#/features/home/nightShimmer';
import { CORNER } from '#/quarl/themes';
import { DarkBackgroundContainer } from '#/shared/components/pages/DarkBackgroundContainer';
import { Shimmer } from '#/shared/components/placeholders/Shimmer';
import { testId } from '#/shared/theme/testIds';

/** As high as most cards are, so that what lies below stays where it is. */
export function CardPlaceholder() {
  return (
    <DarkBackgroundContainer
      margin={[2, 2, 0]}
      padding={2}
      gap={1.5}
      height="147px"
      style={{ borderRadius: CORNER }}
      testID={testId('activation-card-loading')}
    >
      <Shimmer width={200} height={20} colorShimmer={NIGHT_SHIMMER} />
      <Shimmer width={250} height={14} colorShimmer={NIGHT_SHIMMER} />
    </DarkBackgroundContainer>
  );
}
