import { type ReactNode, useEffect, useId, useInsertionEffect, useRef } from 'react';
import { Modal, StyleSheet, View, type ViewProps } from 'react-native';
import { keepFocusInside } from '../accessibility/keepFocusInside';
import { noFocusRing } from '../accessibility/keyboardFocus';
import { dropSecondTap } from '../input/secondTap';
import { useBackPress } from '../input/useBackPress';
import { useKeyboardHeight } from '../input/useKeyboardHeight';
import { useDeparture } from '../motion/departure';
import { FadeIn } from '../motion/FadeIn';
import { useOpenWindow } from './openWindows';

/** In ms; as long as a sheet takes to leave. */
const BACKDROP_FADE = 200;

export interface ModalWindowProps {
  visible: boolean;
  /** The window keeps the press from everything beneath it, also without a handler. */
  onBackPress?: () => void;
  onBackdropPress?: () => void;
  /** No colour, no backdrop. */
  backdropColor?: string;
  /** Lifts the content above the on-screen keyboard. */
  avoidsKeyboard?: boolean;
  /** For a window without a heading. */
  accessibilityLabel?: string;
  testID?: string;
  children: ReactNode;
}

/**
 * Gives the focus back to what had it before the window opened. That is looked up
 * ahead of the layout effects, in which a field of the window may take the focus.
 */
function FocusReturn() {
  const opener = useRef<Element | null>(null);
  useInsertionEffect(() => {
    opener.current = document.activeElement;
  }, []);
  useEffect(
    () => () => {
      if (opener.current instanceof HTMLElement) opener.current.focus();
    },
    [],
  );
  return null;
}

/** A dialog is called what its first heading says, or else by its label; a hint has only its text. */
function useName(label?: string) {
  const content = useRef<View>(null);
  const headingId = useId();
  useEffect(() => {
    const node = content.current as unknown as HTMLElement | null;
    const dialog = node?.closest('[aria-modal]');
    const heading = node?.querySelector('[role=heading]');
    if (heading) {
      heading.id = headingId;
      dialog?.setAttribute('aria-labelledby', headingId);
    } else {
      dialog?.setAttribute('aria-label', label ?? node?.textContent ?? '');
    }
  });
  return content;
}

function Backdrop({ color, onPress }: { color: string; onPress?: () => void }) {
  const place = useRef<View>(null);
  useDeparture(place, 'fade', BACKDROP_FADE);
  // A click instead of a press: a press comes with the touch already, and the click after it would
  // hit what lies below.
  const clickProps = { onClick: () => onPress?.() } as ViewProps;
  return (
    <FadeIn duration={BACKDROP_FADE} style={StyleSheet.absoluteFill}>
      <View
        {...clickProps}
        ref={place}
        style={[StyleSheet.absoluteFill, { backgroundColor: color }]}
      />
    </FadeIn>
  );
}

function OpenWindow({
  onBackPress,
  onBackdropPress,
  backdropColor,
  avoidsKeyboard = false,
  accessibilityLabel,
  testID,
  children,
}: Omit<ModalWindowProps, 'visible'>) {
  const keyboardHeight = useKeyboardHeight();
  const content = useName(accessibilityLabel);
  // The second tap on a button that opens or closes the window would hit what has come there.
  useEffect(() => {
    dropSecondTap();
    return dropSecondTap;
  }, []);
  useEffect(() => keepFocusInside(content.current as unknown as HTMLElement), [content]);
  useOpenWindow();

  useBackPress(() => {
    onBackPress?.();
    return true;
  });

  return (
    <Modal visible transparent testID={testID}>
      <FocusReturn />
      {backdropColor && <Backdrop color={backdropColor} onPress={onBackdropPress} />}
      {/* The window itself takes the focus first, so that no field raises the keyboard unasked. */}
      <View
        ref={content}
        tabIndex={-1}
        style={[
          styles.content,
          noFocusRing,
          { paddingBottom: avoidsKeyboard ? keyboardHeight : 0 },
        ]}
      >
        {children}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, pointerEvents: 'box-none', touchAction: 'none' } as object,
});

/** A layer over the whole app that holds the focus; only the newest one hears the back key. */
export function ModalWindow({ visible, ...window }: ModalWindowProps) {
  return visible && <OpenWindow {...window} />;
}
