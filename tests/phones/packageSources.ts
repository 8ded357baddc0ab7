import { readdirSync } from 'node:fs';
import path from 'node:path';

export type Os = 'android' | 'ios';

const packagesFolder = path.resolve(__dirname, '../../node_modules');

const WITHOUT_SOURCES = /^(node_modules|lib|dist|build|example|__\w+__|ReactCommon|React|sdks)$/;
const SOURCE = /^Native\w+\.(ts|js)$|\.(kt|swift)$/;

function listPackages(folder: string): string[] {
  return readdirSync(folder).flatMap((name) => {
    const place = path.join(folder, name);
    if (name.startsWith('@')) return listPackages(place);
    return /react-native|expo/.test(path.relative(packagesFolder, place)) ? [place] : [];
  });
}

function findSources(folder: string): string[] {
  return readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
    const place = path.join(folder, entry.name);
    if (entry.isDirectory()) return WITHOUT_SOURCES.test(entry.name) ? [] : findSources(place);
    return SOURCE.test(entry.name) ? [place] : [];
  });
}

/** Where the installed packages say what their native side offers. */
export const packageSources = listPackages(packagesFolder).flatMap(findSources);
