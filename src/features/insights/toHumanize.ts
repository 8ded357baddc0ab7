const UNITS = [
  { size: 10_000_000, suffix: 'Cr' },
  { size: 100_000, suffix: 'L' },
  { size: 1000, suffix: 'k' },
];

/** An amount as short as a chart's label: 1500 is "1.5k", 250000 is "2.5L". */
export function toHumanize(amount: number) {
  const unit = UNITS.find(({ size }) => amount >= size);
  if (!unit) return String(amount);
  const { size, suffix } = unit;
  if (amount % size === 0) return `${amount / size}${suffix}`;
  // Counting tenths first keeps ties exact: 1.45 has no exact binary form, 14.5 has one.
  const tenths = Math.round(amount / (size / 10));
  return `${(tenths / 10).toFixed(1)}${suffix}`;
}
