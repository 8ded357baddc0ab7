/*
 * Draws a small icon from three paths, each painted over the one before: a green bubble, a white
 * line inside its edge and a white handset. Their order therefore matters.
 */
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

/** The messenger's sign, which keeps its colours on any ground. */
export function WhatsAppIcon() {
  // Hidden from screen readers, as it is only decoration. The bubble finds its gradient by id, so
  // both places must name it alike.
  return (
    <Svg width={16} height={16} viewBox="0 0 16 16" aria-hidden>
      <Defs>
        <LinearGradient id="whatsapp-green" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#5FD668" />
          <Stop offset="1" stopColor="#1FAF38" />
        </LinearGradient>
      </Defs>
      <Path d="M.6 15.4l1.1-4.1a7.3 7.3 0 1 1 2.9 2.9Z" fill="url(#whatsapp-green)" />
      <Path
        d="M2.3 13.7l.7-2.6a5.9 5.9 0 1 1 2 2Z"
        fill="none"
        stroke="#FFFFFF"
        strokeWidth={0.9}
      />
      <Path
        d="M5.6 4.9c.3-.3.8-.3 1 .1l.6 1.2c.1.3.1.6-.1.8l-.4.5c.5 1 1.3 1.8 2.3 2.3l.5-.5c.2-.2.5-.2.8-.1l1.2.6c.4.2.4.7.1 1-.6.7-1.5.9-2.4.6-2-.7-3.5-2.2-4.2-4.1-.3-.9-.1-1.8.6-2.4Z"
        fill="#FFFFFF"
      />
    </Svg>
  );
}
