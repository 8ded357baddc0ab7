import { mkdir, readdir, readFile, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { json } from 'node:stream/consumers';

/** The innermost package that a module belongs to. */
const PACKAGE = /^.*[\\/]node_modules[\\/](@[^\\/]+[\\/])?[^\\/]+/;
const NOTICE = /^(licen[cs]e|notice|copying)/i;

async function describePackage(folder) {
  const description = JSON.parse(await readFile(path.join(folder, 'package.json'), 'utf8'));
  const { name, version, license, author } = description;
  const files = (await readdir(folder)).filter((file) => NOTICE.test(file));
  const notices = await Promise.all(files.map((file) => readFile(path.join(folder, file), 'utf8')));
  // A few bring no text of their own, and stand under the same as others.
  if (files.length === 0)
    notices.push(`Copyright: ${author?.name ?? author ?? `${name}’s authors`}`);
  return [`${name} ${version} (${license})`, ...notices.map((notice) => notice.trim())].join(
    '\n\n',
  );
}

/**
 * The notices that are asked for by what the app ships: the packages which these modules come
 * from, and the fonts.
 */
export async function listLicences(modules) {
  const folders = new Set(modules.map((module) => module.match(PACKAGE)?.[0]).filter(Boolean));
  const notices = await Promise.all([
    ...[...folders].sort().map(describePackage),
    readFile(path.join(import.meta.dirname, '../assets/fonts/LICENSE.txt'), 'utf8'),
  ]);
  return notices.join(`\n\n${'-'.repeat(80)}\n\n`);
}

// Writes the notices of the modules that it is handed into a file.
if (process.argv[1] === import.meta.filename) {
  const [, , file] = process.argv;
  await mkdir(path.dirname(file), { recursive: true });
  await writeFile(file, await listLicences(await json(process.stdin)));
}
