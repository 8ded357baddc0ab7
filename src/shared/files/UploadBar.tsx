/*
 * Draws the thin progress line at the foot of a file's row; as the share done is unknown, it gives
 * no value while loading.
 */
import { ShimmerSweep } from '#/platform/motion/ShimmerSweep';
import { View } from '#/quarl/old/View';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

/** Runs while a file travels, and is full once it has arrived. */
export function UploadBar({ title, isLoading }: { title: string; isLoading: boolean }) {
  const theme = useTheme();
  // First and last colour of the sweep as well as the background, so the moving highlight fades in
  // and out without an edge.
  const track = getColor(theme, 'background.600');
  return (
    <View
      accessibilityRole="progressbar"
      aria-label={title}
      aria-valuenow={isLoading ? undefined : 100}
      height={0.5}
      backgroundColor={isLoading ? 'background.600' : 'positive.900'}
      style={{ overflow: 'hidden' }}
    >
      {isLoading && <ShimmerSweep colors={[track, getColor(theme, 'positive.900'), track]} />}
    </View>
  );
}
