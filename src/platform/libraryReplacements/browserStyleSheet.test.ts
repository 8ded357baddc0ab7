/*
 * Checks the order, the single use and the refusal of rules against a small fake of the browser's
 * sheet.
 */
import { expect, test } from 'vitest';
import createStyleSheet from './browserStyleSheet';

/** Takes rules as a browser does, which knows no selector of another one. */
function makeSheet() {
  const cssRules: { cssText: string }[] = [];
  const insertRule = (cssText: string, position: number) => {
    if (cssText.includes('::unknown')) throw new SyntaxError();
    // The style sheet swallows this error too, so a position too far back shows as a missing rule.
    if (position > cssRules.length) throw new RangeError();
    cssRules.splice(position, 0, { cssText });
  };
  return { cssRules, insertRule } as unknown as CSSStyleSheet;
}

test('keeps each rule once, behind all of the groups before its own', () => {
  const sheet = createStyleSheet(makeSheet());
  sheet.insert('.margin{margin:0}', 2);
  sheet.insert('.marginTop{margin-top:1px}', 2.2);
  sheet.insert('.reset{all:unset}', 1);
  // A refused rule must not count towards its group. Otherwise `.padding` would go to position 3,
  // behind `.marginTop`, instead of 2.
  sheet.insert('.field::unknown{color:red}', 1);
  sheet.insert('.padding{padding:0}', 2);
  sheet.insert('.margin{margin:0}', 2);

  expect(sheet.getTextContent().match(/\.\w+/g)).toEqual([
    '.reset',
    '.margin',
    '.padding',
    '.marginTop',
  ]);
});
