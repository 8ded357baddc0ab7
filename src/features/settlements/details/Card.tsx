import { Box, type BoxProps } from '#/quarl/Box';

/** One of the surfaces on which the details of a settlement stand. */
export function Card(props: BoxProps) {
  return (
    <Box
      margin={['spacing.0', 'spacing.0', 'spacing.4']}
      borderWidth={1}
      borderRadius={4}
      borderColor="surface.border.normal.lowContrast"
      backgroundColor="surface.background.level2.lowContrast"
      {...props}
    />
  );
}
