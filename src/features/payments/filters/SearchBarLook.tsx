import { Box } from '#/quarl/Box';
import { SearchIcon } from '#/quarl/icons/Search';
import { Text } from '#/quarl/Text';

/** Draws a search field that can't be typed into, where the real one takes its place. */
export function SearchBarLook({ placeHolderText }: { placeHolderText: string }) {
  return (
    <Box
      backgroundColor="surface.background.level2.lowContrast"
      padding={['spacing.3', 'spacing.7']}
    >
      <Box
        flexDirection="row"
        alignItems="center"
        gap="spacing.3"
        minHeight="spacing.10"
        padding={['spacing.3', 'spacing.4']}
        borderRadius={8}
        backgroundColor="surface.background.level1.lowContrast"
      >
        <SearchIcon size="small" color="surface.text.subtle.lowContrast" />
        <Text size="large" type="subdued">
          {placeHolderText}
        </Text>
      </Box>
    </Box>
  );
}
