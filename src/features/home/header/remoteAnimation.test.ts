/*
 * Runs loadAnimation against a stubbed fetch, first for a file that mixes curves with a script,
 * then for answers that give nothing to play. Results are kept per address for the life of the
 * module, so each case needs an address of its own.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { loadAnimation } from './remoteAnimation';

afterEach(() => vi.unstubAllGlobals());

const serve = (answer: () => Response) => {
  const fetchFile = vi.fn(async () => answer());
  vi.stubGlobal('fetch', fetchFile);
  return fetchFile;
};

test('an animation loses its scripts, keeps its curves, and is fetched once', async () => {
  const opacity = { a: 1, k: [{ i: { x: [0.6], y: [1] } }] };
  const position = { s: true, x: { a: 0, k: 3 } };
  const file = { layers: [{ ks: { o: { ...opacity, x: 'var $bm_rt = spy();' }, p: position } }] };
  const fetchFile = serve(() => Response.json(file));

  expect(await loadAnimation('https://pictures.example/lamp.json')).toEqual({
    layers: [{ ks: { o: opacity, p: position } }],
  });
  await loadAnimation('https://pictures.example/lamp.json');
  expect(fetchFile).toHaveBeenCalledTimes(1);
});

// The first row fails on its scheme, before any fetch; the third fails in JSON parsing, the last
// for want of a `layers` list.
test.each([
  ['http://pictures.example/lamp.json', () => Response.json({ layers: [] })],
  ['https://pictures.example/missing.json', () => new Response('', { status: 404 })],
  ['https://pictures.example/page.json', () => new Response('<html>')],
  ['https://pictures.example/other.json', () => Response.json({ lamps: 2 })],
])('%s is no animation to play', async (url, answer) => {
  serve(answer);
  expect(await loadAnimation(url)).toBeUndefined();
});
