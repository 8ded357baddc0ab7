import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Phones fade a window out with all that is in it. */
export function useDeparture(_place: RefObject<View | null>, _way: 'fade' | 'sink', _ms: number) {}
