import { type AppRun, runApp } from './appRun';
import { createDeviceAnswers } from './device';
import { createNetwork, type Line } from './network';
import type { Os } from './packageSources';
import { openWorld } from './sandboxWorld';
import { createScreen } from './screen';
import type { Camera, Person } from './systemWindows';
import { createWebPages } from './webPages';

type PhoneOptions = {
  os: Os;
  sandboxUrl: string;
  /** Whether the build carries the company's Firebase files. */
  hasFirebase: boolean;
};

/**
 * What opens the app, if it isn't its icon, and how large the owner wants texts. A page of /kit is
 * one that real phones can't open.
 */
type Opening = { url?: string; quickAction?: string; kitPage?: string; fontScale?: number };

/** A phone with the app on it. It keeps what apps keep until it is thrown away. */
export function createPhone({ os, sandboxUrl, hasFirebase }: PhoneOptions) {
  const world = openWorld(sandboxUrl);
  const stored = new Map();
  const cookies = new Map<string, string>();
  const files = new Map<string, Buffer>();
  const line: Line = {};
  const ownFiles = new Set<string>();
  const person: Person = { isSharing: true, shared: [], sheetsLeft: 0 };
  const camera: Camera = { closesApp: false };
  const faults: string[] = [];
  const reports: string[] = [];
  const uninstallTokens: string[] = [];
  let app: AppRun | undefined;

  function open(opening: Opening = {}) {
    app?.end();
    app = runApp({
      os,
      createAnswers(native) {
        const { tellApp } = native;
        const network = createNetwork({ os, world, cookies, line, files, tellApp });
        const device = createDeviceAnswers(native, {
          ...opening,
          world,
          person,
          camera,
          stored,
          files,
          ownFiles,
          hasFirebase,
          onReport: (report) => reports.push(report),
          onUninstallToken: (token) => uninstallTokens.push(token),
          // A phone names what opened the app to its later runs too.
          restart: () => open(opening),
        });
        return { turbo: { ...device.turbo, ...network }, expo: device.expo };
      },
      onFault: (fault) => faults.push(fault),
    });
  }

  function getApp() {
    if (!app) throw new Error('The app is not open.');
    return app;
  }

  const screen = createScreen(getApp, faults);

  return {
    ...screen,
    ...createWebPages({ os, world, cookies, screen }),
    control: world.control,
    line,
    person,
    camera,
    /** What lies on its disk, by address. */
    files,
    /** As after a new installation: what the last one wrote belongs to nobody. */
    disownFiles: () => ownFiles.clear(),
    /** What the app said of errors, to itself and to the company. */
    faults,
    reports,
    /** By which the advertisers' service learns that the app is gone. */
    uninstallTokens,
    open,
    close: () => app?.end(),
  };
}
