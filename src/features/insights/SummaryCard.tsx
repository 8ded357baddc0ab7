/*
 * Gives the loading lines and the period's summary the same box, at least 64px high, with the
 * content centred.
 */
import { View, type ViewProps } from '#/quarl/old/View';

/** Two lines above the chart. */
export function SummaryCard(props: Pick<ViewProps, 'children' | 'testID'>) {
  return (
    <View
      {...props}
      backgroundColor="background.400"
      minHeight="64px"
      justifyContent="center"
      padding={[0.75, 1.5]}
      gap={0.75}
      style={{ borderRadius: 4 }}
    />
  );
}
