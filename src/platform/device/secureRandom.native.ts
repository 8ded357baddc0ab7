/** Such an id begins with 32 bits from the system's secure source. */
export function drawRandomBits() {
  return Number.parseInt(expo.uuidv4().slice(0, 8), 16);
}
