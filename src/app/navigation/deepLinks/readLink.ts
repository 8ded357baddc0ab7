/*
 * Turns an incoming link into a partial `Deeplink`, read either from the address itself or from
 * the record that the attribution service supplies. Both readers answer input they can't use with
 * an empty object instead of throwing.
 */
import { buildConfig } from '#/platform/buildConfig';
import type { Deeplink } from './Deeplink';

const APPSFLYER_KEYS = [
  'media_source',
  'campaign',
  'deep_link_sub1',
  'deep_link_value',
  'is_deferred',
];

/** The attribution service hands these links over itself. */
export function isAppsflyerUrl(url: string) {
  // A plain text search over the whole address, so a key counts even as a value. An unset host is
  // skipped, as an empty text would be found in every address.
  return [buildConfig.APPSFLYER_LINK_HOST, ...APPSFLYER_KEYS].some(
    (sign) => sign && url.includes(sign),
  );
}

/** What the address that opened the app says; nothing if it can't be read. */
export function readUrlLink(url: string): Partial<Deeplink> {
  if (!URL.canParse(url)) return {};
  const { pathname, searchParams } = new URL(url);
  const params = Object.fromEntries(searchParams);
  return {
    deeplinkRoute: pathname,
    params,
    actionType: params.actionType ?? 'navigation',
    deeplinkType: 'urlScheme',
  };
}

/**
 * A number or null counts as absent.
 */
const asText = (value: unknown) => (typeof value === 'string' ? value : undefined);

export function readAppsflyerLink(data: Record<string, unknown> = {}): Partial<Deeplink> {
  const deeplinkRoute = asText(data.deep_link_value);
  if (!deeplinkRoute) return {};
  return {
    deeplinkRoute,
    actionType: asText(data.deep_link_sub1),
    campaign: asText(data.campaign),
    deeplinkType: 'appsflyer',
    params: Object.fromEntries(
      Object.entries(data).filter(([key]) => !APPSFLYER_KEYS.includes(key)),
    ),
  };
}
