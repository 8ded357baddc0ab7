/*
 * Plays the attribution service with answers from askStandIn. The listeners set beforehand are
 * kept in two variables, and startAttribution calls them with whatever answers exist.
 */
import { askStandIn } from '../standIns';

/** Where an installation came from, as the attribution service tells it. */
export type InstallConversion = {
  status: string;
  type: string;
  data: Record<string, unknown>;
};

export type AttributedLink = { data?: Record<string, unknown> };

export type AttributionStart = { devKey: string; appId: string };

/**
 * These do nothing until a listener replaces them. Each holds one listener, so a later one takes
 * the place of the earlier.
 */
let tellInstall = (_conversion: InstallConversion) => {};
let tellLink = (_link: AttributedLink) => {};

export function onInstallConversion(listener: (conversion: InstallConversion) => void) {
  tellInstall = listener;
}

export function onAttributedLink(listener: (link: AttributedLink) => void) {
  tellLink = listener;
}

export async function startAttribution(_start: AttributionStart) {
  // Both answers are awaited before either listener is called, so a failing request leaves both
  // uncalled. Null means that there is nothing to tell.
  const conversion = await askStandIn<InstallConversion | null>('installConversion', null);
  const link = await askStandIn<AttributedLink | null>('attributedLink', null);
  if (conversion) tellInstall(conversion);
  if (link) tellLink(link);
}

export async function setUninstallToken(_pushToken: string) {}

export function setAttributedEmail(_email: string) {}

export function attributeOpening(_url: string) {}

/** Under which name the service knows this installation. */
export async function getAttributionId() {
  return askStandIn('attributionId', '');
}
