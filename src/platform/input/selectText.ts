import type { TextInput } from 'react-native';

/** Selects what a text field holds, if it is the one in use and still holds this. */
export function selectText(input: TextInput | null, text: string) {
  const field: unknown = input;
  if (field !== document.activeElement || !(field instanceof HTMLInputElement)) return;
  if (field.value === text) field.select();
}
