import type { ReactElement } from 'react';
import { Box } from '#/quarl/Box';
import { Heading } from '#/quarl/Heading';

interface QuarlHeaderProps {
  title: string;
  left?: ReactElement;
  right?: ReactElement;
  testID?: string;
}

export function QuarlHeader({ title, left, right, testID }: QuarlHeaderProps) {
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap="spacing.4"
      height="spacing.11"
      padding={['spacing.0', 'spacing.3']}
      testID={testID}
    >
      {left}
      <Box flex={1}>
        <Heading maxLines={1}>{title}</Heading>
      </Box>
      {right}
    </Box>
  );
}
