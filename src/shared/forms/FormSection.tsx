import type { ReactNode } from 'react';
import { FieldMessage } from '#/quarl/old/FieldMessage';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';

type FormSectionProps = {
  title?: string;
  titleTestID?: string;
  description?: string;
  /** What is wrong with the fields together, in place of the description. */
  errorText?: string;
  children?: ReactNode;
};

/** Fields that belong together. A band of the ground lies between two sections. */
export function FormSection({
  title,
  titleTestID,
  description,
  errorText,
  children,
}: FormSectionProps) {
  return (
    <View padding={3} gap={2} backgroundColor="background.300">
      {title && (
        <View gap={0.5}>
          <Text size="xlarge" weight="bold" accessibilityRole="header" testID={titleTestID}>
            {title}
          </Text>
          <FieldMessage errorText={errorText} />
          {description && !errorText && (
            <Text size="small" color="shade.950">
              {description}
            </Text>
          )}
        </View>
      )}
      {children}
    </View>
  );
}
