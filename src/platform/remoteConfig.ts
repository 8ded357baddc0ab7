import { resolveAddress } from './addresses';
import { openStore } from './storage/keyValueStore';

/** One value as the service holds it; a key that it lacks reads as 0, "" and false. */
export type RemoteValue = {
  /** "static" tells that the service knows nothing of the key. */
  getSource(): 'remote' | 'default' | 'static';
  asNumber(): number;
  asString(): string;
  asBoolean(): boolean;
};

const SERVICE_URL = resolveAddress(process.env.EXPO_PUBLIC_REMOTE_CONFIG_URL);
const TRUE_WORDS = ['1', 'true', 't', 'yes', 'y', 'on'];

const store = openStore('remote-config');

let defaults: Record<string, unknown> = {};
let fetched: Record<string, unknown> = {};
/** The first screens read what the last start fetched, for nothing newer is there in time. */
let active: Record<string, unknown> = JSON.parse(store.getString('active') ?? '{}');
let fetchedAt = Number.NEGATIVE_INFINITY;

export async function setDefaults(values: Record<string, string | number | boolean>) {
  defaults = values;
}

/** Asks the service, unless its last answer is younger than the given age. */
export async function fetchValues(minimumAgeSeconds: number) {
  if (Date.now() - fetchedAt < minimumAgeSeconds * 1000) return;
  const response = await fetch(SERVICE_URL);
  if (!response.ok) throw new Error(`Remote configuration answered ${response.status}`);
  fetched = await response.json();
  fetchedAt = Date.now();
}

/** Lets reads see what was fetched last. */
export async function activate() {
  active = fetched;
  store.set('active', JSON.stringify(active));
}

function getSource(key: string) {
  if (key in active) return 'remote';
  return key in defaults ? 'default' : 'static';
}

export function readValue(key: string): RemoteValue {
  const value = active[key] ?? defaults[key] ?? '';
  const text = typeof value === 'string' ? value : JSON.stringify(value);
  return {
    getSource: () => getSource(key),
    asNumber: () => Number(text) || 0,
    asString: () => text,
    asBoolean: () => TRUE_WORDS.includes(text.toLowerCase()),
  };
}
