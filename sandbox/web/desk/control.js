// @ts-check

/**
 * Asks the sandbox for something, as tests do.
 * @param {string} name
 * @param {object} [body]
 */
export async function control(name, body = {}) {
  const response = await fetch(`/sandbox/${name}`, { method: 'POST', body: JSON.stringify(body) });
  const answer = await response.json();
  if (!response.ok) throw new Error(answer.error);
  return answer;
}
