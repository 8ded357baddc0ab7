import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Divider } from '#/shared/components/rows/Divider';

type SettingsListItemProps = {
  title: string;
  /** A text, or an element that is shown as it is. */
  value?: ReactNode;
  /** Follows the title, as an explanation does. */
  rightElement?: ReactNode;
  showDivider?: boolean;
};

export function SettingsListItem({
  title,
  value,
  rightElement,
  showDivider = true,
}: SettingsListItemProps) {
  const isText = typeof value === 'string' || typeof value === 'number';
  return (
    <>
      <View flexDirection="row" alignItems="center" gap={1} padding={2}>
        <View flexDirection="row" alignItems="center" style={styles.title}>
          <Text size="xsmall" color="shade.960" style={styles.titleText}>
            {title}
          </Text>
          {rightElement && <View margin={[0, 0.7]}>{rightElement}</View>}
        </View>
        {isText ? (
          <Text weight="bold" color="shade.960" align="right" style={styles.value}>
            {value}
          </Text>
        ) : (
          value
        )}
      </View>
      {showDivider && (
        <View margin={[0, 2]}>
          <Divider color="shade.920" />
        </View>
      )}
    </>
  );
}

// What the merchant comes to read keeps its line as long as the title has its least width.
const styles = StyleSheet.create({
  title: { flexGrow: 1, flexBasis: 104 },
  titleText: { flexShrink: 1, minWidth: 0 },
  value: { flexShrink: 1, minWidth: 0 },
});
