// Phones have no pages.
export function usePageTitle(_title: string | undefined, _isInFront: boolean) {}
