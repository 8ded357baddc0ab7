import { Text, type TextProps } from '#/quarl/old/Text';

interface TouchableTextProps extends TextProps {
  onPress: () => void;
}

/** A link that stands inside a sentence and looks like the rest of it unless told otherwise. */
export function TouchableText(props: TouchableTextProps) {
  return <Text {...props} />;
}
