// Every command loads this first, and ends here if its Node.js is too old to run the rest.
import { readFileSync } from 'node:fs';

const { engines } = JSON.parse(readFileSync(new URL('../package.json', import.meta.url), 'utf8'));
const [oldest] = engines.node.match(/[\d.]+/);
const { node } = process.versions;

if (node.localeCompare(oldest, 'en', { numeric: true }) < 0) {
  console.error(`This needs Node.js ${oldest} or newer, and you have ${node}.`);
  process.exit(1);
}
