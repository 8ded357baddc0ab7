/** An answer may have been under way for as long. */
const LONGEST_WAY_MS = 60_000;

let lead: number | undefined;

/** Takes the `Date` header of an answer that has just come. */
export function noteServerTime(date: string | null) {
  const serverTime = Date.parse(date ?? '');
  if (Number.isNaN(serverTime)) return;
  const difference = Date.now() - serverTime;
  lead = difference > LONGEST_WAY_MS ? difference : 0;
}

/** By how many ms the phone's clock is ahead of the server's; undefined until an answer has told. */
export const getClockLead = () => lead;
