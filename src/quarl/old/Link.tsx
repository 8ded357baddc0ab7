import type { ReactNode } from 'react';
import type { FontSize } from '../typeScale';
import { Text } from './Text';

type LinkProps = { children: ReactNode; size?: FontSize; onClick: () => void; testID?: string };

export function Link({ onClick, ...props }: LinkProps) {
  return <Text {...props} color="primary.800" weight="bold" onPress={onClick} />;
}
