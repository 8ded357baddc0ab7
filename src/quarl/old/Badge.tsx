/*
 * Passes its props on to the newer badge, always in the small size, and translates the variant.
 */
import type { ReactNode } from 'react';
import { Badge as NewerBadge } from '../Badge';

/**
 * Only "warning" has another name in the newer badge; the rest map to themselves.
 */
const VARIANTS = {
  positive: 'positive',
  negative: 'negative',
  warning: 'notice',
  neutral: 'neutral',
} as const;

type BadgeProps = { variant?: keyof typeof VARIANTS; children: ReactNode; testID?: string };

/** Keeps the older names of the variants. */
export function Badge({ variant = 'neutral', ...props }: BadgeProps) {
  return <NewerBadge {...props} size="small" variant={VARIANTS[variant]} />;
}
