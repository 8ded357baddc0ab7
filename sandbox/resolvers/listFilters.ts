export type CustomerFilter = { email?: string | null; phone?: { number: string } | null };

/** Everything is from whoever, when nobody is asked for. */
export function isFrom(
  customer: { email: string | null; phone: string | null },
  wanted?: CustomerFilter | null,
): boolean {
  return (
    (!wanted?.email || customer.email === wanted.email.trim().toLowerCase()) &&
    (!wanted?.phone || customer.phone === wanted.phone.number)
  );
}

export function hasNote(notes: Record<string, unknown>, wanted?: string | null): boolean {
  return !wanted || Object.values(notes).some((note) => String(note).includes(wanted));
}
