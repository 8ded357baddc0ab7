/*
 * Draws bold text in the link colour; given an `onPress`, TextBase makes it a link.
 */
import { Text, type TextProps } from './Text';

type LinkProps = Pick<TextProps, 'children' | 'size' | 'testID'> & { onClick: () => void };

export function Link({ onClick, ...props }: LinkProps) {
  return <Text {...props} color="action.text.link.default" weight="bold" onPress={onClick} />;
}
