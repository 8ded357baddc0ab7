export function resolveAddress(address: string | undefined): string {
  return address ?? '';
}
