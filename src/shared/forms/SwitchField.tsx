/*
 * Puts a label and a switch in one row and ties them to a boolean of the form. The label is also
 * the switch's accessible name, as the text beside it is a separate element.
 */
import { StyleSheet, View } from 'react-native';
import { Switch } from '#/quarl/old/Switch';
import { Text } from '#/quarl/old/Text';
import { useFormField } from './useFormField';

type SwitchFieldProps = {
  name: string;
  label: string;
  disabled?: boolean;
  /** After the form has taken the change. */
  onChange?: (isOn: boolean) => void;
  testID?: string;
};

export function SwitchField({ name, label, onChange, ...switchProps }: SwitchFieldProps) {
  // Unlike `CheckField`, it neither shows an error nor reports a leaving.
  const { box, value, change } = useFormField<boolean>(name);
  return (
    <View ref={box} style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <Switch
        {...switchProps}
        accessibilityLabel={label}
        on={value}
        onChange={(isOn) => {
          change(isOn);
          onChange?.(isOn);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 48 },
  label: { flex: 1 },
});
