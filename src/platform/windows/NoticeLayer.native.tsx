import { createContext, type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { os } from '../os';
import type { NoticeLayerProps } from './NoticeLayer';
import { TapGuard } from './TapGuard';
import { useIsTopWindow, useWindowStack } from './windowStack';

const NoticeContext = createContext<ReactNode>(null);

function Notice() {
  return <View style={styles.layer}>{useContext(NoticeContext)}</View>;
}

/** On phones a window covers everything outside it, so notices are drawn inside the top one. */
export function WindowNotice({ isOpen }: { isOpen: boolean }) {
  return useIsTopWindow(isOpen) && <Notice />;
}

function ScreenNotice() {
  return useWindowStack().length === 0 && <Notice />;
}

export function NoticeLayer({ notice, children }: NoticeLayerProps) {
  return (
    <NoticeContext value={notice}>
      {children}
      {os === 'android' ? (
        <ScreenNotice />
      ) : (
        <>
          {/* Some of an iPhone's screens lie above the others as windows do. */}
          <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>
            <ScreenNotice />
          </FullWindowOverlay>
          <TapGuard />
        </>
      )}
    </NoticeContext>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
