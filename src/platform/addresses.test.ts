/*
 * Checks how the phone's resolver treats a path, a full address and no address at all.
 */
import { expect, test, vi } from 'vitest';
import { resolveAddress } from './addresses.native';

vi.mock('react-native', () => {
  // Only the origin counts here: resolving "/graphql" against this address drops its path and
  // query.
  const scriptURL = 'http://192.168.1.7:4100/index.bundle?platform=android&dev=true';
  return { NativeModules: { SourceCode: { getConstants: () => ({ scriptURL }) } } };
});

test('in development a phone finds the sandbox where its scripts came from', () => {
  expect(resolveAddress('/graphql')).toBe('http://192.168.1.7:4100/graphql');
  expect(resolveAddress('https://api.kestrane.example')).toBe('https://api.kestrane.example');
  expect(resolveAddress(undefined)).toBe('');
});
