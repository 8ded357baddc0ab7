import type { TextInput } from 'react-native';

/**
 * The range comes from `text`, not from the field, so pass what the field holds.
 */
export function selectText(input: TextInput | null, text: string) {
  if (input?.isFocused()) input.setSelection(0, text.length);
}
