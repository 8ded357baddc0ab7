/*
 * Builds an app that draws a single text, as the measure against which the start of the real app
 * is compared. A small project is written afresh into .build/blank, borrows the repository's
 * packages and app.json, and is exported with the release settings. The test ID in its entry is
 * what the bench waits for.
 */
import { cp, mkdir, rm, symlink, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { exportBundle } from './buildWeb.mjs';
import { releaseSettings } from './sandboxSettings.mjs';
import { root } from './setUp.mjs';

const ENTRY = `
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
registerRootComponent(() => <Text testID="blank">Blank</Text>);
`;
/**
 * The linked packages really lie outside the project, where Metro reads only folders that it is
 * told to watch.
 */
const METRO_CONFIG = `
const { getDefaultConfig } = require('expo/metro-config');
const config = getDefaultConfig(__dirname);
config.watchFolders = [${JSON.stringify(path.join(root, 'node_modules'))}];
module.exports = config;
`;

/** Builds an app of one text with the tools as they come; returns the folder with its pages. */
export async function buildBlankApp() {
  const project = path.join(root, '.build/blank');
  // Without this a second run would fail at the symlink, which can't replace an existing one. Only
  // the link is removed, not the packages behind it.
  await rm(project, { recursive: true, force: true });
  await mkdir(project, { recursive: true });
  await symlink(path.join(root, 'node_modules'), path.join(project, 'node_modules'));
  await cp(path.join(root, 'app.json'), path.join(project, 'app.json'));
  await writeFile(path.join(project, 'package.json'), '{"name":"blank","main":"index.jsx"}');
  await writeFile(path.join(project, 'index.jsx'), ENTRY);
  await writeFile(path.join(project, 'metro.config.js'), METRO_CONFIG);
  const pages = path.join(project, 'pages');
  await exportBundle(['--platform', 'web'], pages, releaseSettings, project);
  return pages;
}
