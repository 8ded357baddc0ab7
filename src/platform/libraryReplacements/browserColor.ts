// Stands in for how react-native-web reads colours, once for each style that has one: a browser
// understands all that the app writes.
export default function toBrowserColor(color?: string, opacity = 1) {
  if (!color || opacity === 1) return color;
  return `color-mix(in srgb, ${color} ${opacity * 100}%, transparent)`;
}
