import { createHash } from 'node:crypto';
import { readdir, readFile, rm, writeFile } from 'node:fs/promises';
import path from 'node:path';

export const SCRIPTS = '_expo/static/js/web';
/** How many scripts it takes to send the first requests; the browser compiles them side by side. */
const AHEAD_PARTS = 3;
/** What the start draws first: for who is signed out, and for who is signed in. */
const FIRST_SCREENS = ['firstScreens', 'homeScreens'];
/** Has the browser compile a script whole while it loads, instead of bit by bit when it runs. */
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad';

const addressOf = (file) => `/${SCRIPTS}/${file}`;

/** A module is defined as `__d(code, id, needs)`; `paths` lists those of its needs that it loads later. */
function readModule(text) {
  const [, id, list] = text.match(/,(\d+),(\[[\d,]*\]|\{.*\})\);$/);
  const { paths = {}, ...needs } = JSON.parse(list);
  return {
    id,
    text,
    needs: Object.values(needs)
      .map(String)
      .filter((need) => !(need in paths)),
  };
}

async function readScript(folder, file) {
  const text = await readFile(path.join(folder, file), 'utf8');
  const statements = text.split(/\n(?=__[dr]\()/).map((statement) => statement.trim());
  return {
    file,
    name: file.replace(/-\w+\.js$/, ''),
    modules: statements.filter((statement) => statement.startsWith('__d(')).map(readModule),
    calls: statements.filter((statement) => statement.startsWith('__r(')),
  };
}

/** The shared modules that the given ones need, directly or through others. */
function findNeeds(modules, shared) {
  const found = new Set();
  const look = ({ needs }) => {
    for (const need of needs) {
      if (!shared.has(need) || found.has(need)) continue;
      found.add(need);
      look(shared.get(need));
    }
  };
  modules.forEach(look);
  return found;
}

/**
 * Runs in the browser in place of the bundler's own loader: a script is loaded together with the
 * shared scripts that it needs, after the start's.
 */
function loadWithShared(sharedScripts) {
  const started = new Promise((resolve) => addEventListener('DOMContentLoaded', resolve));
  const arrivals = new Map();

  const append = (src) =>
    new Promise((resolve, reject) => {
      const script = Object.assign(document.createElement('script'), { src, onload: resolve });
      script.onerror = () => {
        arrivals.delete(src);
        reject(new Error(`The script ${src} didn't load.`));
      };
      document.head.append(script);
    });

  function load(src) {
    if (!arrivals.has(src)) arrivals.set(src, append(src));
    return arrivals.get(src);
  }

  async function loadBundle(script) {
    await started;
    await Promise.all([...(sharedScripts[script] ?? []), script].map(load));
  }
  // The bundler sets its own loader when the app starts, which must not replace this one.
  Object.defineProperty(globalThis, '__loadBundleAsync', { get: () => loadBundle, set() {} });
}

/**
 * Runs in the browser before the app: whether a user is stored decides which screens it will draw
 * first.
 */
function preloadScreens(signedOut, signedIn) {
  const isSignedIn = localStorage.getItem('app-storage/USER_ID') !== null;
  for (const href of isSignedIn ? signedIn : signedOut) {
    const link = { rel: 'preload', as: 'script', href };
    document.head.append(Object.assign(document.createElement('link'), link));
  }
}

/** Cuts the statements into parts of about the same length. */
function cut(statements, count) {
  const total = statements.join('').length;
  const parts = Array.from({ length: count }, () => []);
  let length = 0;
  for (const statement of statements) {
    parts[Math.floor((length / total) * count)].push(statement);
    length += statement.length;
  }
  return parts;
}

/**
 * The bundler puts all that the start runs into one script, and loads beside it whatever
 * two later scripts share, however late they come. Here what sends the first requests comes
 * apart, so that it runs while the browser still compiles what draws, and only what both of
 * the first screens need stays in the start. The rest moves into shared scripts, each of
 * which loads with the first one that needs it.
 */
export async function arrangeScripts(outputFolder) {
  const folder = path.join(outputFolder, SCRIPTS);
  const scripts = await Promise.all(
    (await readdir(folder)).map((file) => readScript(folder, file)),
  );
  const find = (name) => scripts.find((script) => script.name === name);
  const [runtime, common, entry, ...firstScreens] = [
    '__expo-metro-runtime',
    '__common',
    'index',
    ...FIRST_SCREENS,
  ].map(find);
  const later = scripts.filter((script) => ![runtime, common, entry].includes(script));

  async function write(name, statements) {
    const text = statements.join('\n');
    const file = `${name}-${createHash('md5').update(text).digest('hex')}.js`;
    await writeFile(path.join(folder, file), text);
    return addressOf(file);
  }

  const shared = new Map(common.modules.map((module) => [module.id, module]));
  const needs = new Map(later.map((script) => [script, findNeeds(script.modules, shared)]));
  const start = [];
  const groups = { laterShared: [], firstScreensShared: [], homeScreensShared: [] };
  for (const module of common.modules) {
    const neededBy = firstScreens.filter((script) => needs.get(script).has(module.id));
    if (neededBy.length === firstScreens.length) start.push(module);
    else groups[`${neededBy[0]?.name ?? 'later'}Shared`].push(module);
  }

  const sharedScripts = Object.fromEntries(later.map(({ file }) => [addressOf(file), []]));
  for (const [name, modules] of Object.entries(groups)) {
    const address = await write(name, [COMPILE_AHEAD, ...modules.map(({ text }) => text)]);
    for (const [{ file }, ids] of needs) {
      if (modules.some(({ id }) => ids.has(id))) sharedScripts[addressOf(file)].push(address);
    }
  }
  for (const { file, modules } of [...firstScreens, find('laterTexts')]) {
    const statements = [COMPILE_AHEAD, ...modules.map(({ text }) => text)];
    await writeFile(path.join(folder, file), statements.join('\n'));
  }

  const startModules = new Map([...start, ...entry.modules].map((module) => [module.id, module]));
  const callsAhead = entry.calls.slice(0, -1);
  const calledAhead = callsAhead.map((call) => call.match(/\d+/)[0]);
  const neededAhead = findNeeds([{ needs: calledAhead }], startModules);
  const textsOf = (isAhead) =>
    [...startModules.values()]
      .filter(({ id }) => neededAhead.has(id) === isAhead)
      .map(({ text }) => text);

  const prepare = `(${loadWithShared})(${JSON.stringify(sharedScripts)});`;
  // The calls have scripts of their own. At each error that is thrown, and the libraries catch a
  // few at the start, an inspector reads the whole script again in which the app began; the one
  // of the bench would count that in.
  const addresses = await Promise.all([
    ...cut(textsOf(true), AHEAD_PARTS).map((part, index) =>
      write(`ahead${index + 1}`, [COMPILE_AHEAD, ...part]),
    ),
    write('runAhead', [prepare, ...callsAhead]),
    write('start', [COMPILE_AHEAD, ...textsOf(false)]),
    write('run', entry.calls.slice(-1)),
  ]);

  const listScripts = (name) => {
    const address = addressOf(find(name).file);
    return [...sharedScripts[address], address];
  };
  const firstDrawn = [
    listScripts('firstScreens'),
    [...listScripts('homeScreens'), ...listScripts('laterTexts')],
  ];

  const page = path.join(outputFolder, 'index.html');
  const tags = addresses.map((address) => `<script src="${address}" defer></script>`);
  tags.push(`<script>(${preloadScreens})(...${JSON.stringify(firstDrawn)})</script>`);
  const [before, after] = (await readFile(page, 'utf8')).split(
    /<script src="[^"]*__common.*<\/script>/,
  );
  await writeFile(page, before + tags.join('') + after);
  await Promise.all([common, entry].map(({ file }) => rm(path.join(folder, file))));
}
