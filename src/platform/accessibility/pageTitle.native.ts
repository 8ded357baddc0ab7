// Phones have no pages.
export function namePage(_screen: string | undefined) {}
export function usePageTitle(_title: string | undefined, _isInFront: boolean) {}
