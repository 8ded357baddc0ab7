/*
 * Keeps the guides true to the source tree by looking up the files they name.
 */
import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { expect, test } from 'vitest';

const root = path.resolve(import.meta.dirname, '..');

/** "core/graphql/cache.ts" or "docs/screens.png", as a guide writes it. */
const FILE = /[`(]([\w./-]+\/[\w.-]+\.(?:tsx?|mjs|json|graphql|md|png))[`)]/g;

test.each(['README.md', 'ARCHITECTURE.md', 'docs/going-live.md', 'sandbox/README.md'])(
  '%s names files that exist',
  (guide) => {
    const text = readFileSync(path.join(root, guide), 'utf8');
    const files = [...text.matchAll(FILE)].map(([, file = '']) => file);
    // A guide may write a path from the root, from src or from its own folder.
    const folders = [root, import.meta.dirname, path.join(root, path.dirname(guide))];
    const missing = files.filter(
      (file) => !folders.some((folder) => existsSync(path.join(folder, file))),
    );
    // Without this, a guide in which FILE matched nothing would pass unchecked.
    expect(files).not.toEqual([]);
    expect(missing).toEqual([]);
  },
);
