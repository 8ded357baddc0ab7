import type { OldColor } from '../themes';
import { View } from './View';

type DividerProps = { direction?: 'horizontal' | 'vertical'; color?: OldColor; testID?: string };

export function Divider({ direction = 'horizontal', color = 'shade.920', testID }: DividerProps) {
  // The unit is needed: a bare 1 would count as 8 px in toLength.
  const size = direction === 'horizontal' ? { height: '1px' } : { width: '1px' };
  return <View {...size} alignSelf="stretch" backgroundColor={color} testID={testID} />;
}
