import type { ReactNode } from 'react';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';

type FormSectionProps = { title?: string; description?: string; children: ReactNode };

/** Fields that belong together. A band of the ground lies between two sections. */
export function FormSection({ title, description, children }: FormSectionProps) {
  return (
    <View padding={3} gap={2} backgroundColor="background.300">
      {title && (
        <View gap={0.5}>
          <Text size="xlarge" weight="bold" accessibilityRole="header">
            {title}
          </Text>
          {description && (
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
