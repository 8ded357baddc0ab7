/*
 * Checks the import rules of the source tree by reading the files as text, without running them.
 * The file list and the imports found in it are gathered once, when the module loads, and the
 * tests filter them. Each test collects the offenders and expects none, so a failure prints lines
 * such as `core/a.ts imports #/shared/b`, or the bare file names for parts of React Native.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import ts from 'typescript';
import { expect, test } from 'vitest';

/** The layers of `src` from top to bottom. Each may import from those below it only. */
const FLOORS = [
  ['app', 'kitPage'],
  ['features'],
  ['shared'],
  ['routes'],
  ['quarl'],
  ['core'],
  ['graphql', 'i18n'],
  ['platform'],
];

/** Features from top to bottom. Each may import from those below it only. */
const FEATURES = [
  'settings',
  'account',
  'home',
  'onboarding',
  'paymentDetails',
  'payments',
  'funds',
  'insights',
  'accountUpdates',
  'settlements',
  'products',
  'paymentLinks',
  'activation',
  'signUp',
  'rating',
  'shortcuts',
  'storeUpdates',
  'auth',
].map((feature) => `features/${feature}`);

/** What code outside `platform` may import. Packages that speak to a device belong behind `platform`. */
const PACKAGES = [
  '@apollo/client',
  '@react-navigation',
  'country-flag-icons',
  'date-fns',
  'expo-linear-gradient',
  'formik',
  'fuzzysort',
  'gql.tada',
  'graphql',
  'lucide-react-native',
  'react',
  'react-native',
  'react-native-safe-area-context',
  'react-native-svg',
  'rxjs',
  'set-cookie-parser',
  'yup',
];

/** Parts of React Native that speak to the device as well. */
const DEVICE_PARTS =
  /\b(Platform|NativeModules|Linking|AppState|BackHandler|Share|Vibration|PermissionsAndroid)\b/;
/**
 * `matchAll` throws without the `g` flag. The braces may span several lines, and `import type {`
 * is passed over because types vanish at run time.
 */
const REACT_NATIVE_IMPORT = /import (?!type)\{([^}]*)\} from 'react-native'/g;

/** Files outside `src` that the app may import. */
const OUTSIDE = /^\.\.\/(app\.json|(assets|public)\/.*)$/;

const root = import.meta.dirname;

/**
 * `target` is the import as written. `targetRoom` is missing for a package, and the tests tell
 * packages from own files by that.
 */
type Import = { file: string; room: string; target: string; targetRoom?: string };

/** "features/funds" for a feature, else the folder below `src`. */
function getRoom(file: string) {
  const [room = '', feature] = file.split('/');
  return room === 'features' ? `${room}/${feature}` : room;
}

/**
 * Counts from the top, so a larger number lies lower: `features/funds` is looked up as `features`
 * and gives 1, `core` gives 5. A folder that isn't listed gives -1.
 */
const getFloor = (room: string) =>
  FLOORS.findIndex((rooms) => rooms.includes(room.split('/')[0] ?? ''));

/**
 * Leaves out files that lie directly in `src`, and those ending in `.test`, `.screen` or `.d`
 * before the extension. Separators become slashes first, since the rest splits on them.
 */
const files = readdirSync(root, { recursive: true, encoding: 'utf8' })
  .map((file) => file.replaceAll(path.sep, '/'))
  .filter((file) => file.includes('/') && /(?<!\.(test|screen|d))\.tsx?$/.test(file));

function readImports(file: string): Import[] {
  const text = readFileSync(path.join(root, file), 'utf8');
  return ts.preProcessFile(text).importedFiles.flatMap(({ fileName }) => {
    // `#/quarl/old/Text` becomes `quarl/old/Text`, and `../Example` in
    // `kitPage/selfServe/Files.kit.tsx` becomes `kitPage/Example`. Anything else yields `false`
    // and counts as a package.
    const place = fileName.startsWith('#/')
      ? fileName.slice(2)
      : fileName.startsWith('.') && path.posix.join(path.posix.dirname(file), fileName);
    if (place && OUTSIDE.test(place)) return [];
    const targetRoom = place ? getRoom(place) : undefined;
    return { file, room: getRoom(file), target: fileName, targetRoom };
  });
}

const imports = files.flatMap(readImports);
const tell = ({ file, target }: Import) => `${file} imports ${target}`;

test('imports go one way down', () => {
  // `shared` importing `features/funds` compares 1 > 2 and is reported; the other way round
  // passes. `app` and `kitPage` share a floor, so neither may import the other. An unlisted
  // target, at -1, is reported too. Imports between features are left to the next test.
  const upwards = imports.filter(
    ({ room, targetRoom }) =>
      targetRoom !== undefined &&
      targetRoom !== room &&
      !(getFloor(targetRoom) > getFloor(room)) &&
      !(room.startsWith('features/') && targetRoom.startsWith('features/')),
  );
  expect(upwards.map(tell)).toEqual([]);
});

test('features lean on each other one way down', () => {
  const rooms = new Set(files.map(getRoom).filter((room) => room.startsWith('features/')));
  // A feature folder without a place in the list fails here, as does a listed one without files.
  // That keeps `indexOf` below from giving -1.
  expect([...rooms].sort()).toEqual([...FEATURES].sort());
  const upwards = imports.filter(
    ({ room, targetRoom = '' }) =>
      rooms.has(room) &&
      rooms.has(targetRoom) &&
      FEATURES.indexOf(targetRoom) < FEATURES.indexOf(room),
  );
  expect(upwards.map(tell)).toEqual([]);
});

test('only platform speaks to the device', () => {
  const others = imports.filter(({ room }) => room !== 'platform');
  // The added slash lets `react` admit `react/jsx-runtime` but not `react-dom`.
  const packages = others.filter(
    ({ target, targetRoom }) =>
      targetRoom === undefined &&
      !PACKAGES.some((name) => target === name || target.startsWith(`${name}/`)),
  );
  // `react-native` as a whole is allowed above, so the imported names have to be read from the
  // text.
  const deviceParts = files.filter((file) => {
    if (file.startsWith('platform/')) return false;
    const text = readFileSync(path.join(root, file), 'utf8');
    return [...text.matchAll(REACT_NATIVE_IMPORT)].some(([, names = '']) =>
      DEVICE_PARTS.test(names),
    );
  });
  expect(packages.map(tell)).toEqual([]);
  expect(deviceParts).toEqual([]);
});
