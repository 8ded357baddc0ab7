import {
  type ComponentType,
  memo,
  type PropsWithChildren,
  type ReactNode,
  useEffect,
  useInsertionEffect,
  useState,
} from 'react';
import { Animated, Keyboard, Modal, StyleSheet, useAnimatedValue } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { os } from '../os';
import { WindowNotice } from './NoticeLayer.native';
import { forgetSystemWindow, useIsSystemWindowOpen } from './systemWindow';

const FADE = 200;

type WindowFrameProps = {
  isOpen: boolean;
  onBackPress?: () => void;
  testID?: string;
  children: ReactNode;
};

function AndroidWindow({ isOpen, onBackPress, testID, children }: WindowFrameProps) {
  return (
    <Modal
      visible={isOpen}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={onBackPress}
      testID={testID}
    >
      {children}
      <WindowNotice isOpen={isOpen} />
    </Modal>
  );
}

/** While a window leaves, it shows what it last held. */
const Content = memo(
  ({ children }: { isOpen: boolean; children: ReactNode }) => children,
  (_, { isOpen }) => !isOpen,
);

/** React Native's own modals use this context to separate their lists from the ones around them. */
const { Context: OwnLists } = Modal as unknown as { Context: ComponentType<PropsWithChildren> };

/**
 * iPhones refuse to open a window while another one opens or closes, and may close the wrong one of
 * two. So the app's windows are views here, which hide while the system shows a window of its own.
 */
function IphoneWindow({ isOpen, testID, children }: WindowFrameProps) {
  const opacity = useAnimatedValue(0);
  const [isDrawn, setIsDrawn] = useState(isOpen);
  if (isOpen && !isDrawn) setIsDrawn(true);
  const isShown = !useIsSystemWindowOpen() && isOpen;

  // Runs before a field of the window takes the focus and opens the keyboard again.
  useInsertionEffect(() => {
    if (isOpen) Keyboard.dismiss();
  }, [isOpen]);

  useEffect(() => {
    if (isOpen) forgetSystemWindow();
  }, [isOpen]);

  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: isShown ? 1 : 0,
      duration: FADE,
      useNativeDriver: true,
    });
    fade.start(({ finished }) => {
      if (finished && !isOpen) setIsDrawn(false);
    });
    return () => fade.stop();
  }, [isOpen, isShown, opacity]);

  if (!isDrawn) return null;
  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isShown}>
      <Animated.View
        aria-hidden={!isShown}
        testID={testID}
        style={[styles.window, { opacity, pointerEvents: isShown ? 'box-none' : 'none' }]}
      >
        <OwnLists>
          <Content isOpen={isOpen}>{children}</Content>
        </OwnLists>
        <WindowNotice isOpen={isOpen} />
      </Animated.View>
    </FullWindowOverlay>
  );
}

export const WindowFrame = os === 'ios' ? IphoneWindow : AndroidWindow;

const styles = StyleSheet.create({ window: StyleSheet.absoluteFill });
