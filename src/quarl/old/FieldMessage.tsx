import { Text } from './Text';

type FieldMessageProps = { errorText?: string; successText?: string; helpText?: string };

/** The line below a field: an error before a success before the help. */
export function FieldMessage({ errorText, successText, helpText }: FieldMessageProps) {
  if (errorText) {
    return (
      <Text size="xsmall" color="negative.900" accessibilityRole="alert">
        {errorText}
      </Text>
    );
  }
  if (successText) {
    return (
      <Text size="xsmall" color="positive.900">
        {successText}
      </Text>
    );
  }
  if (!helpText) return null;
  return (
    <Text size="xsmall" color="shade.960">
      {helpText}
    </Text>
  );
}
