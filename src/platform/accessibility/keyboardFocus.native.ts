// Phones draw the focus of an attached keyboard, and press by it, themselves.

export function focusRing(_color: string) {
  return {};
}

export const noFocusRing = {};

export function pressByKey(_key: 'Enter' | ' ', _onPress: () => void, _isReachedByTab?: boolean) {
  return {};
}

export const closedToKeys = {};

export function chooseByArrows(_role: 'radio' | 'tab') {
  return {};
}

export function walkByArrows(_columns: number) {
  return {};
}
