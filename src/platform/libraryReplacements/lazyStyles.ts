// Comes before all that has styles. They would become rules of the page as soon as their module
// runs, and the first screen draws with a quarter of them.
import { StyleSheet } from 'react-native';

type Styles = Record<string, unknown>;

// Destructured, because the bundler would inline a plain `StyleSheet.create`, which is replaced
// below.
const { create: makeRules } = StyleSheet as { create: (styles: Styles) => Styles };

/** Makes the rules of a style when it is first asked for. */
function create(styles: Styles) {
  const lazyStyles: Styles = {};
  for (const name of Object.keys(styles)) {
    const get = () => {
      const value = makeRules({ [name]: styles[name] })[name];
      Object.defineProperty(lazyStyles, name, { value, enumerable: true });
      return value;
    };
    Object.defineProperty(lazyStyles, name, { get, enumerable: true, configurable: true });
  }
  return lazyStyles;
}

Object.assign(StyleSheet, { create });
