// Stands in for react-native-web's Dimensions, which measure the browser's window: in
// a large one the app is a column as wide as a phone, and has to know that width.
type Size = { width: number; height: number; scale: number; fontScale: number };
type Sizes = { window: Size; screen: Size };
type Listener = (sizes: Sizes) => void;

const viewport = window.visualViewport ?? { height: window.innerHeight, scale: 1 };
const listeners = new Set<Listener>();
let sizes = measure();

function measure(): Sizes {
  const density = { scale: window.devicePixelRatio, fontScale: 1 };
  const { width, height } = window.screen;
  return {
    window: {
      ...density,
      width: document.documentElement.offsetWidth,
      // Without the on-screen keyboard, and whatever the zoom.
      height: Math.round(viewport.height * viewport.scale),
    },
    screen: { ...density, width, height },
  };
}

window.visualViewport?.addEventListener('resize', () => {
  sizes = measure();
  for (const listener of listeners) listener(sizes);
});

const Dimensions = {
  get: (name: keyof Sizes) => sizes[name],
  addEventListener(_type: 'change', listener: Listener) {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  },
  removeEventListener(_type: 'change', listener: Listener) {
    listeners.delete(listener);
  },
};

export default Dimensions;
