import { useEffect, useState } from 'react';
import { View, type ViewProps } from 'react-native';

/** An answer that comes sooner than this would only make the placeholder flicker. */
const PATIENCE = 150;

/** Holds the outline of what is on its way, and shows it once the wait has become noticeable. */
export function Placeholder({ style, ...props }: ViewProps) {
  const [isShown, setIsShown] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  return <View aria-busy {...props} style={[style, { opacity: isShown ? 1 : 0 }]} />;
}
