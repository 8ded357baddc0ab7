/** 32 bits that nobody can foretell. */
export function drawRandomBits() {
  return crypto.getRandomValues(new Uint32Array(1))[0] ?? 0;
}
