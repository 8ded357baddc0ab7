import { View } from '#/quarl/old/View';
import { Shimmer } from './Shimmer';

const FIELDS = ['first', 'second', 'third', 'fourth'];

const FULL_WIDTH = { width: '100%' } as const;

/** As high as a field with its label. */
export function FieldPlaceholder() {
  return (
    <View gap={1}>
      <Shimmer width={120} height={16} />
      <Shimmer height={48} style={FULL_WIDTH} />
    </View>
  );
}

/** Holds the place of a form until it is known what it begins with. */
export function FormPlaceholder() {
  return (
    <View padding={3} gap={2}>
      <Shimmer width={180} height={28} />
      {FIELDS.map((field) => (
        <FieldPlaceholder key={field} />
      ))}
    </View>
  );
}
