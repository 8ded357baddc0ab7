// Stands in for the sheet in which react-native-web keeps its styles. That one offers each
// browser what only the others know, or knew, and a refusal takes as long as many rules.

const OTHER_BROWSERS = /::?-(moz|ms)-/;

/** A rule overrides those of the groups before its own. */
export default function createOrderedCSSStyleSheet(sheet: CSSStyleSheet) {
  const selectors = new Set<string>();
  const lengths = new Map<number, number>();

  return {
    getTextContent: () => Array.from(sheet.cssRules, ({ cssText }) => cssText).join('\n'),

    insert(rule: string, group: number) {
      const selector = rule.slice(0, rule.indexOf('{'));
      if (selectors.has(selector) || OTHER_BROWSERS.test(selector)) return;
      selectors.add(selector);

      let position = 0;
      for (const [other, length] of lengths) if (other <= group) position += length;
      try {
        sheet.insertRule(rule, position);
        lengths.set(group, (lengths.get(group) ?? 0) + 1);
      } catch {
        // A browser that is too old or too new for this rule does without.
      }
    },
  };
}
