import { useEffect, useEffectEvent } from 'react';
import { onBackPress } from './backButton';

/** `onBackPress` for a component: it keeps its turn however often the component draws. */
export function useBackPress(handler: () => boolean, isActive = true) {
  const handleBackPress = useEffectEvent(handler);
  useEffect(() => (isActive ? onBackPress(() => handleBackPress()) : undefined), [isActive]);
}
