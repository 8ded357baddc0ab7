import { useIsFocused, useNavigation } from '@react-navigation/native';
import {
  type ReactElement,
  Suspense,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { UserRoleProvider } from '#/core/gates/UserRoleProvider';
import { useScreenFocus } from '#/platform/accessibility/screenFocus';
import { onBackPress } from '#/platform/input/backButton';
import { dropSecondTap } from '#/platform/input/secondTap';
import { navigationRef } from '#/routes/navigationRef';

type ScreenFrameProps = {
  /** Whether it is the first screen of its stack, which no press has opened. */
  isFirst: boolean;
  onDrawn: () => void;
  children: ReactElement;
};

function goBack() {
  if (!navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}

/**
 * Reports that the screen is drawn: React runs this effect together with the drawing of the content
 * beside it.
 */
function Arrival({ onDrawn }: Pick<ScreenFrameProps, 'onDrawn'>) {
  const report = useEffectEvent(onDrawn);
  useEffect(() => report(), []);
  return null;
}

/** Surrounds each screen of the navigator. */
export function ScreenFrame({ isFirst, onDrawn, children }: ScreenFrameProps) {
  const isInFront = useIsFocused();
  const { style, ...focus } = useScreenFocus(isInFront);
  useEffect(() => {
    if (isInFront) dropSecondTap();
  }, [isInFront]);
  // The press that opens a screen is answered before the screen is drawn.
  const isDrawn = useDeferredValue(true, isFirst);

  // Back closes the top screen. The newest handler is asked first, and layout effects run before
  // others, so the screen's own handlers come before this one. `isFocused` leaves out a screen that
  // was put beneath the top one later.
  const { isFocused } = useNavigation();
  useLayoutEffect(() => onBackPress(() => isFocused() && goBack()), [isFocused]);

  return (
    <View {...focus} style={[styles.screen, style]}>
      <Suspense fallback={null}>
        {isDrawn && (
          <>
            <UserRoleProvider>{children}</UserRoleProvider>
            <Arrival onDrawn={onDrawn} />
          </>
        )}
      </Suspense>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
