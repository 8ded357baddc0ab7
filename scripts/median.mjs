/**
 * Sorts a copy and takes the middle, index 2 of 5; an even count gives the upper middle.
 */
export function median(numbers) {
  return numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];
}
