import { Caption } from '#/quarl/Caption';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useModal } from './ModalContext';

/** Says in a modal's header what the modal is about. */
export function ModalTitle({ children }: { children: string }) {
  const { variant, onClose } = useModal();

  if (variant === 'bottomsheet') {
    return (
      <View padding={[0.5, 3, 2]}>
        <Caption type="normal">{children}</Caption>
      </View>
    );
  }
  if (variant === 'fullscreen') {
    return (
      <View padding={[2, 3]}>
        <Text size="large" weight="bold" accessibilityRole="header">
          {children}
        </Text>
      </View>
    );
  }
  return (
    // The close icon lies over the corner.
    <View padding={[1.5, onClose ? 4 : 1, 0, 1]}>
      <Text size="xlarge" weight="bold" accessibilityRole="header">
        {children}
      </Text>
    </View>
  );
}
