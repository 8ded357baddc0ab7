import { execFileSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import path from 'node:path';
import { inject } from 'vitest';

export type Os = 'android' | 'ios';

/** The company's build has its Firebase files, and by them one more package. */
const LINKED_WITH_FIREBASE = '@react-native-firebase/crashlytics';

const packagesFolder = path.resolve(__dirname, '../../node_modules');
const LINKER = path.join(
  packagesFolder,
  'expo-modules-autolinking/bin/expo-modules-autolinking.js',
);

const WITHOUT_SOURCES = /^(node_modules|lib|dist|build|example|__\w+__|ReactCommon|React|sdks)$/;
const SOURCE = /^Native\w+\.(ts|js)$|\.(kt|swift)$/;

/** Asks as the phone's project does when it is built. */
function askLinker(question: string) {
  const options = [question, '--platform', inject('os'), '--json'];
  return JSON.parse(execFileSync(process.execPath, [LINKER, ...options]).toString());
}

function listPackages() {
  const { modules }: { modules: { packageName: string }[] } = askLinker('resolve');
  const { dependencies } = askLinker('react-native-config');
  const names = new Set([
    'react-native',
    LINKED_WITH_FIREBASE,
    ...Object.keys(dependencies),
    ...modules.map(({ packageName }) => packageName),
  ]);
  return [...names].map((name) => path.join(packagesFolder, name));
}

function findSources(folder: string): string[] {
  return readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
    const place = path.join(folder, entry.name);
    if (entry.isDirectory()) return WITHOUT_SOURCES.test(entry.name) ? [] : findSources(place);
    return SOURCE.test(entry.name) ? [place] : [];
  });
}

/** Where the packages that the phone's build takes in say what their native side offers. */
export const packageSources = listPackages().flatMap(findSources);
