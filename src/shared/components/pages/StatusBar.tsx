import { StatusBar as PlatformStatusBar } from 'react-native';

interface StatusBarProps {
  barStyle?: 'dark-content' | 'light-content';
  hidden?: boolean;
  backgroundColor?: string;
}

/** The app draws under the bar, so a screen only says how its content stands out. */
export function StatusBar({
  barStyle = 'dark-content',
  hidden = false,
  backgroundColor = 'transparent',
}: StatusBarProps) {
  return (
    <PlatformStatusBar
      animated
      translucent
      barStyle={barStyle}
      hidden={hidden}
      backgroundColor={backgroundColor}
    />
  );
}
