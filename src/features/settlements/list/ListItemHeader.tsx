/*
 * Draws one band with a label at each end and a divider above and below it. SettlementsHeaderFrame
 * puts it under the filters.
 */
import { Box } from '#/quarl/Box';
import { Divider } from '#/quarl/Divider';
import { Text } from '#/quarl/Text';
import { useTheme } from '#/shared/theme/theme';

interface ListItemHeaderProps {
  leftLabel: string;
  rightLabel: string;
}

/** Names the two columns of the rows below it. */
export function ListItemHeader({ leftLabel, rightLabel }: ListItemHeaderProps) {
  // The destructuring picks the entry with the key 600 and gives it a usable name, as a number
  // can't name a variable.
  const { 600: ground } = useTheme().quarlOld.colors.background;
  return (
    <>
      <Divider />
      <Box
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        gap="spacing.4"
        minHeight="36px"
        padding={['spacing.0', 'spacing.7']}
        style={{ backgroundColor: ground }}
      >
        <Text size="small" weight="bold" type="subtle">
          {leftLabel}
        </Text>
        <Text size="small" weight="bold" type="subtle">
          {rightLabel}
        </Text>
      </Box>
      <Divider />
    </>
  );
}
