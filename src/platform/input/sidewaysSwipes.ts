import type { ViewStyle } from 'react-native';

/** Keeps a browser from taking sideways swipes in a box as Back and Forward. */
export const keepSidewaysSwipes = { touchAction: 'pan-y' } as ViewStyle;
