/*
 * Generates the Android and iOS projects with Expo's prebuild in a temporary copy of the
 * repository, then checks the written files and the program's output. The copy lets a test add
 * files of its own without touching the working tree. Each call makes a new folder, which is
 * removed when the test finishes.
 */
import { cp, mkdtemp, readFile, rm, symlink, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { runProgram } from './programs.mjs';
import { expo, root } from './setUp.mjs';

const SOURCES = [
  '.env.example',
  'app.config.js',
  'app.json',
  'assets',
  'package.json',
  'plugins',
  'scripts',
];

/** Writes the phones' projects as for merchants, from a copy of this one with some files more. */
async function writeProjects(files: Record<string, string>) {
  const project = await mkdtemp(path.join(tmpdir(), 'projects-'));
  onTestFinished(() => rm(project, { recursive: true }));
  for (const source of SOURCES) {
    await cp(path.join(root, source), path.join(project, source), { recursive: true });
  }
  // Linked rather than copied, so that the copied config and scripts resolve their packages from
  // inside the temporary folder.
  await symlink(path.join(root, 'node_modules'), path.join(project, 'node_modules'));
  for (const [name, content] of Object.entries(files)) {
    await writeFile(path.join(project, name), content);
  }
  // The environment is spelled out instead of inherited, so settings of the calling shell can't
  // stand in for a file that the test leaves out.
  const { succeeded, output } = await runProgram(
    process.execPath,
    [expo, 'prebuild', '--no-install'],
    { cwd: project, env: { PATH: process.env.PATH, CI: '1', EXPO_OFFLINE: '1', NO_COLOR: '1' } },
  );
  if (!succeeded) throw new Error(output);
  return { output, read: (file: string) => readFile(path.join(project, file), 'utf8') };
}

// Only Android's Firebase file is given, so iOS must come out without Firebase and be named in the
// output, while the two supplied values must not be.
test('each phone has Firebase by its own file, and what is missing is named', async () => {
  const { output, read } = await writeProjects({
    'google-services.json': '{}',
    '.env.production.local': 'EXPO_PUBLIC_IOS_APP_ID=1234567890',
  });
  expect(await read('android/app/build.gradle')).toContain('com.google.gms.google-services');
  expect(await read('ios/Tolvane/AppDelegate.swift')).not.toContain('FirebaseApp');
  expect(await read('ios/Tolvane/Info.plist')).toContain('<string>1234567890</string>');
  expect(output).toContain('GoogleService-Info.plist: isn’t here');
  expect(output).not.toMatch(/google-services\.json:|EXPO_PUBLIC_IOS_APP_ID:/);
}, 120_000);
