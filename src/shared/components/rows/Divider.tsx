import { View } from '#/quarl/old/View';
import type { OldColor } from '#/quarl/themes';

interface DividerProps {
  direction?: 'horizontal' | 'vertical';
  color?: OldColor;
  testID?: string;
}

const SIZES = {
  horizontal: { width: '100%', height: '1px' },
  vertical: { width: '1px', height: '100%' },
} as const;

export function Divider({ direction = 'horizontal', color = 'tone.960', testID }: DividerProps) {
  return <View {...SIZES[direction]} backgroundColor={color} testID={testID} />;
}
