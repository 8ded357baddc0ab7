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
      <View flexDirection="row" flexWrap="wrap" alignItems="center" padding={2} style={styles.row}>
        <View flexDirection="row" alignItems="center" style={styles.title}>
          <Text size="xsmall" color="shade.960" style={styles.titleText}>
            {title}
          </Text>
          {rightElement && <View margin={[0, 0.7]}>{rightElement}</View>}
        </View>
        <View style={styles.value}>
          {isText ? (
            <Text weight="bold" color="shade.960" align="right">
              {value}
            </Text>
          ) : (
            value
          )}
        </View>
      </View>
      {showDivider && (
        <View margin={[0, 2]}>
          <Divider color="shade.920" />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { columnGap: 8, rowGap: 4 },
  title: { flexGrow: 1, flexShrink: 1, minWidth: 0 },
  titleText: { flexShrink: 1, minWidth: 0 },
  // What the merchant comes to read stays whole: it goes below a title that leaves too little room.
  value: { maxWidth: '100%', marginLeft: 'auto' },
});
