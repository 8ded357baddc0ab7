// Phones move their screen reader to a new screen by themselves.
export function useScreenFocus(_isInFront: boolean) {
  return {};
}
