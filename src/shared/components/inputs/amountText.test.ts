/*
 * Pins down what an amount field holds while somebody types, and how its text is completed
 * afterwards.
 */
import { describe, expect, it } from 'vitest';
import { completeAmount, typeAmount } from './amountText';

/**
 * The text before the edit. No row of the first table expects '8', so an edit refused by mistake
 * can't pass there.
 */
const KEPT = '8';

describe('typeAmount', () => {
  it.each([
    ['', ''],
    ['.', '0.'],
    ['12', '12'],
    ['12.', '12.'],
    ['12.5', '12.5'],
    ['12.567', '12.56'],
    ['1.005', '1.00'],
    ['007.5', '7.5'],
    ['00', '0'],
    ['05', '5'],
    ['-5', '-5'],
    ['-0.5', '0.5'],
    ['+5', '5'],
    ['1,5', '1'],
    ['123456789012345', '123456789012345'],
    ['.25', '0.25'],
    ['.255', '0.255'],
    ['.5.6', '0.5'],
    ['.5x', '0.5'],
  ])('turns "%s" into "%s"', (typed, expected) => {
    // Decimals are cut, not rounded: 12.567 gives 12.56. Behind a leading point they all stay, so
    // .255 gives 0.255.
    expect(typeAmount(KEPT, typed)).toBe(expected);
  });

  it.each(['x', '-', '1.x', '1.2.3', '1..', '..', '.x', '.-5'])('refuses "%s"', (typed) => {
    expect(typeAmount(KEPT, typed)).toBe(KEPT);
  });
});

describe('completeAmount', () => {
  it.each([
    ['', ''],
    ['12', '12.00'],
    ['12.', '12.00'],
    ['12.5', '12.50'],
    ['0.255', '0.26'],
    ['0.', '0.00'],
    ['-5', '-5.00'],
    ['999999999999999', '999999999999999.00'],
  ])('writes "%s" as "%s"', (text, expected) => {
    // Here the decimals are rounded, so 0.255 becomes 0.26.
    expect(completeAmount(text)).toBe(expected);
  });
});
