/*
 * Shows a sheet in a modal window, with parts for its header, scrolling body and footer. The sheet
 * passes its `onDismiss` down through a context, where the header's close button finds it. Sheet
 * and footer share the room for the phone's bottom inset: the sheet adds the inset itself below
 * its children, and the footer only what is still lacking.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ModalWindow } from '#/platform/windows/ModalWindow';
import { Box } from './Box';
import { Caption } from './Caption';
import { Divider } from './Divider';
import { IconButton } from './IconButton';
import { CloseIcon } from './icons/Close';
import { useQuarlTheme } from './QuarlProvider';
import { SheetPanel } from './SheetPanel';
import { Text } from './Text';

/**
 * In px, the inset included. With an inset of 10 the footer adds 14, and with 34 it adds nothing,
 * as `Math.max` keeps the padding from going negative.
 */
const LEAST_BOTTOM_ROOM = 24;

/**
 * In a header outside a sheet, the close button does nothing.
 */
const DismissContext = createContext(() => {});

type BottomSheetProps = {
  isOpen: boolean;
  /** Called by the back key or Escape, the backdrop, the close button and a swipe down. */
  onDismiss: () => void;
  testID?: string;
  children: ReactNode;
};

/**
 * Nothing here closes the sheet by itself: `onDismiss` tells the caller, who then has to pass
 * `isOpen` as false.
 */
export function BottomSheet({ isOpen, onDismiss, children, testID }: BottomSheetProps) {
  const { colors } = useQuarlTheme().quarlOld;
  const { bottom } = useSafeAreaInsets();
  return (
    <ModalWindow
      visible={isOpen}
      onBackPress={onDismiss}
      onBackdropPress={onDismiss}
      backdropColor={colors.overlay[200]}
      avoidsKeyboard
      testID={testID}
    >
      <DismissContext value={onDismiss}>
        <SheetPanel onSwipeDown={onDismiss}>
          {children}
          <Box height={`${bottom}px`} />
        </SheetPanel>
      </DismissContext>
    </ModalWindow>
  );
}

type BottomSheetHeaderProps = { title: string; subtitle?: string };

export function BottomSheetHeader({ title, subtitle }: BottomSheetHeaderProps) {
  const dismiss = useContext(DismissContext);
  return (
    <>
      <Box
        flexDirection="row"
        gap="spacing.3"
        padding={['spacing.0', 'spacing.4', 'spacing.3', 'spacing.7']}
      >
        {/* The close button stands beside the title's line. */}
        <Box flex={1} gap="spacing.2" style={styles.title}>
          <Caption type="normal">{title}</Caption>
          {subtitle && (
            <Text size="small" type="subdued">
              {subtitle}
            </Text>
          )}
        </Box>
        <IconButton icon={CloseIcon} accessibilityLabel="Close" onClick={dismiss} />
      </Box>
      <Divider />
    </>
  );
}

/** Lists reach from edge to edge; what else stands here brings its own room at the sides. */
export function BottomSheetBody({ children }: { children: ReactNode }) {
  // With "handled", a button in the body takes a tap at once while the keyboard is open; by
  // default the first tap would only close the keyboard.
  return (
    <ScrollView contentContainerStyle={styles.body} keyboardShouldPersistTaps="handled">
      {children}
    </ScrollView>
  );
}

export function BottomSheetFooter({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      <Divider />
      <Box padding={['spacing.5', 'spacing.7', `${Math.max(0, LEAST_BOTTOM_ROOM - bottom)}px`]}>
        {children}
      </Box>
    </>
  );
}

const styles = StyleSheet.create({
  title: { paddingVertical: 13 },
  body: { paddingVertical: 8 },
});
