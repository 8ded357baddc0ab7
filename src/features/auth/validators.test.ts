/*
 * Runs each validator against texts it must accept and texts it must refuse. The cases sit in one
 * table, from which both groups of tests are generated.
 */
import { describe, expect, test } from 'vitest';
import {
  isValidEmail,
  isValidEmailOrPhone,
  isValidOtp,
  isValidPassword,
  isValidPhone,
} from './validators';

/**
 * Many entries sit right at a limit: 'abcdef1' has seven characters and is refused, while
 * 'abcdefg1' has eight and passes. The same text with a line break after it fails again.
 */
const cases = {
  isValidEmail: {
    rule: isValidEmail,
    accepted: ['asha@kestrane.test', '  asha@kestrane.test ', 'a.b+shop@mail.kestrane.test'],
    refused: ['', '   ', 'asha', 'asha@', '@kestrane.test', 'asha kumar@kestrane.test'],
  },
  isValidPassword: {
    rule: isValidPassword,
    accepted: ['abcdefg1', '1234567a', 'correct horse 1', `${'a'.repeat(80)}1`],
    refused: ['', 'abcdefgh', '12345678', 'abc1', 'abcdef1', 'abcdefg1\n'],
  },
  isValidPhone: {
    rule: isValidPhone,
    accepted: ['9876543210', '1000000000'],
    refused: ['', '0876543210', '98765 4321', ' 9876543210', '98765432101', '+919876543210'],
  },
  isValidEmailOrPhone: {
    rule: isValidEmailOrPhone,
    accepted: ['98765432101', 'a@', '@'],
    refused: ['', '9876543210', 'ten.letter'],
  },
  isValidOtp: {
    rule: isValidOtp,
    accepted: ['123456', 'abcdef'],
    refused: ['', '12345', '1234567'],
  },
};

describe.each(Object.entries(cases))('%s', (_name, { rule, accepted, refused }) => {
  // %j prints the text as JSON, so blanks and line breaks can be seen in the test's name.
  test.each(accepted)('accepts %j', (text) => expect(rule(text)).toBe(true));
  test.each(refused)('refuses %j', (text) => expect(rule(text)).toBe(false));
});
