/*
 * Centres a picture, a title and, where given, a description and a way out in one column. It holds
 * no state: what the caller passes decides which parts are drawn.
 */
import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { Box } from '#/quarl/Box';
import { Heading } from '#/quarl/Heading';
import { Illustration, type IllustrationName } from '#/quarl/Illustration';
import { Text } from '#/quarl/Text';

interface EmptyStateProps {
  /**
   * A name is drawn as an Illustration, while a ready element goes in as it is, so a caller can
   * bring a drawing of its own.
   */
  picture: IllustrationName | ReactElement;
  title: string;
  description?: string;
  /** The way out, if there is one. */
  children?: ReactNode;
  testID?: string;
}

/** Says why there is nothing here, or nothing yet, and what to do about it. */
export function EmptyState({ picture, title, description, children, testID }: EmptyStateProps) {
  // The space above the children belongs to their own box, so leaving them out leaves no gap
  // behind.
  return (
    <Box alignItems="center" padding="spacing.7" testID={testID}>
      {typeof picture === 'string' ? <Illustration name={picture} /> : picture}
      <Box margin={['spacing.7', 'spacing.0', 'spacing.3']}>
        <Heading size="large" align="center">
          {title}
        </Heading>
      </Box>
      {description && (
        <View style={{ maxWidth: 280 }}>
          <Text type="subdued" align="center">
            {description}
          </Text>
        </View>
      )}
      {children && <Box margin={['spacing.7', 'spacing.0', 'spacing.0']}>{children}</Box>}
    </Box>
  );
}
