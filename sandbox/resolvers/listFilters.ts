export type CustomerFilter = { email?: string | null; phone?: { number: string } | null };

/** Whether a payment or link belongs to the customer that a list is filtered by, if it is. */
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
