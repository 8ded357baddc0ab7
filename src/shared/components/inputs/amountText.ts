// The number that a text starts with: blanks, a sign, then digits.
const LEADING_NUMBER = /^\s*([+-]?)(\d+)/;

function writeWholeNumber(sign: string, digits: string) {
  const number = digits.replace(/^0+(?=\d)/, '');
  return sign === '-' && number !== '0' ? `-${number}` : number;
}

/** What an amount field holds after an edit; an edit that is no amount leaves it as it was. */
export function typeAmount(current: string, typed: string): string {
  if (typed === '') return '';
  if (typed === '.') return '0.';

  const [whole = '', fraction, ...rest] = typed.split('.');
  if (whole === '' && fraction) {
    // Someone deleted the zero of "0.25": it comes back, with every decimal still there.
    const [decimals] = /^\d+/.exec(fraction) ?? [];
    return decimals ? `0.${decimals}` : current;
  }

  const wholeNumber = LEADING_NUMBER.exec(whole);
  if (!wholeNumber || rest.length > 0) return current;
  const [asTyped, sign = '', digits = ''] = wholeNumber;
  if (fraction === undefined) return writeWholeNumber(sign, digits);
  if (fraction === '') return `${asTyped}.`;

  const decimals = LEADING_NUMBER.exec(fraction)?.[2];
  return decimals ? `${writeWholeNumber(sign, digits)}.${decimals.slice(0, 2)}` : current;
}

/** Writes an amount with two decimals; a text that is no amount stays as it is. */
export function completeAmount(text: string): string {
  const [number] = /^\s*[+-]?\d+(\.\d*)?/.exec(text) ?? [];
  return number ? Number(number).toFixed(2) : text;
}
