import type { AnswerChange } from './world/world';

/** Puts the value at a place such as `data.payments.payments.*.amount`, where `*` is each entry. */
function put(record: unknown, [name, ...rest]: string[], value: unknown) {
  if (typeof record !== 'object' || record === null || name === undefined) return;
  const entries = record as Record<string, unknown>;
  for (const key of name === '*' ? Object.keys(entries) : [name]) {
    if (rest.length > 0) put(entries[key], rest, value);
    else entries[key] = value;
  }
}

/** The answer as tests want it, in plain JSON, whatever the schema allows. */
export async function rewriteAnswer(response: Response, wanted: AnswerChange[]) {
  let answer: unknown = await response.json();
  let { status } = response;
  const headers = new Headers(response.headers);
  headers.delete('content-length');
  headers.set('content-type', 'application/json; charset=utf-8');
  for (const change of wanted) {
    if (change.answer !== undefined) answer = change.answer;
    for (const [place, value] of Object.entries(change.changes ?? {})) {
      put(answer, place.split('.'), value);
    }
    status = change.status ?? status;
    for (const [name, value] of Object.entries(change.headers ?? {})) headers.set(name, value);
  }
  return new Response(JSON.stringify(answer), { status, headers });
}
