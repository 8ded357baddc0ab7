import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ModalWindow } from '#/platform/windows/ModalWindow';
import { View } from '#/quarl/old/View';
import { getTestIdProps, testId } from '#/shared/theme/testIds';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';
import { BottomSheetPanel } from './BottomSheetPanel';
import { CenteredPanel } from './CenteredPanel';
import { FullscreenPanel } from './FullscreenPanel';
import { ModalContext, type ModalVariant, useModal } from './ModalContext';
import { ModalFooter } from './ModalFooter';
import { ModalHeader } from './ModalHeader';
import { ModalText } from './ModalText';
import { ModalTitle } from './ModalTitle';

interface ModalProps {
  /** The owner alone shows and hides the modal. */
  visible?: boolean;
  variant?: ModalVariant;
  /** Asked for by the back key, a swipe down and the close icon. */
  onClose?: () => void;
  onBackdropClick?: () => void;
  /** For a modal whose own button closes it, in place of the icon. */
  onBackPress?: () => void;
  /** What screen readers call a modal without a title. */
  accessibilityLabel?: string;
  testID?: string;
  /** Of the close icon. */
  closeTestID?: string;
  children: ReactNode;
}

const PANELS = {
  centered: CenteredPanel,
  fullscreen: FullscreenPanel,
  bottomsheet: BottomSheetPanel,
};

export function Modal({
  visible = false,
  variant = 'centered',
  onClose,
  onBackdropClick,
  onBackPress = onClose,
  accessibilityLabel,
  testID = 'ds-modal',
  closeTestID = testId('close-button'),
  children,
}: ModalProps) {
  const backdropColor = getColor(useTheme(), 'overlay.200');
  const Panel = PANELS[variant];
  return (
    <ModalWindow
      visible={visible}
      onBackPress={onBackPress}
      onBackdropPress={onBackdropClick}
      backdropColor={variant === 'fullscreen' ? undefined : backdropColor}
      avoidsKeyboard={variant === 'bottomsheet'}
      accessibilityLabel={accessibilityLabel}
      {...getTestIdProps(testID)}
    >
      <ModalContext value={{ variant, onClose, closeTestID }}>
        <Panel>{children}</Panel>
      </ModalContext>
    </ModalWindow>
  );
}

/** On a sheet this is what scrolls, so that its footer stays in view. */
function ModalContent({ children }: { children: ReactNode }) {
  const { variant } = useModal();
  const content = <View padding={[2, 3]}>{children}</View>;
  if (variant !== 'bottomsheet') return content;
  return (
    <ScrollView style={styles.content} keyboardShouldPersistTaps="handled">
      {content}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 0 } });

Modal.Header = ModalHeader;
Modal.Title = ModalTitle;
Modal.Text = ModalText;
Modal.Content = ModalContent;
Modal.Footer = ModalFooter;
