/*
 * Reads values that the service can change, each falling back to the default in its
 * `RemoteConfigKey`. `init` hands over the registered defaults, fetches, activates and then calls
 * the listeners, in that order; a failed fetch rejects it before activation, so no listener is
 * called. `getValue` can be used before, during and after that.
 */
import {
  activate,
  fetchValues,
  type RemoteValue,
  readValue,
  setDefaults,
} from '#/platform/remoteConfig';
import { type RemoteConfigKey, registeredKeys } from './remoteConfigKeys';

const FIREBASE_REMOTE_CONFIG_CACHE_EXPIRY_TIME_SEC = 1800;

/** The service takes and serves lists and records as JSON text. */
function toServiceValue(value: unknown) {
  return typeof value === 'object' ? JSON.stringify(value) : (value as string | number | boolean);
}

function parseJson(text: string, defaultValue: object) {
  const value: unknown = JSON.parse(text);
  const isSameKind =
    typeof value === 'object' &&
    value !== null &&
    Array.isArray(value) === Array.isArray(defaultValue);
  // A list can't stand in for a record, nor the reverse, since their readers go about them
  // differently. Only this outermost kind is compared, not the entries or fields.
  return isSameKind ? value : defaultValue;
}

function readAs(value: RemoteValue, defaultValue: unknown) {
  switch (typeof defaultValue) {
    case 'number':
      return value.asNumber();
    case 'string':
      return value.asString();
    case 'boolean':
      return value.asBoolean();
    case 'object':
      // Text that isn't JSON throws here, and `getValue` then returns the default.
      return parseJson(value.asString(), defaultValue ?? {});
    default:
      throw new TypeError('Invalid type');
  }
}

/**
 * Decides what a key without any value reads as: its own default when registered, else the blank
 * of its type, such as false.
 */
const isRegistered = (key: string) => registeredKeys.some((record) => record.key === key);

const listeners = new Set<() => void>();

export const RemoteConfig = {
  async init() {
    await setDefaults(
      Object.fromEntries(
        registeredKeys.map(({ key, defaultValue }) => [key, toServiceValue(defaultValue)]),
      ),
    );
    await fetchValues(FIREBASE_REMOTE_CONFIG_CACHE_EXPIRY_TIME_SEC);
    await activate();
    for (const listener of listeners) listener();
  },

  /** The listener hears when the service has answered. */
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },

  getValue<Value>({ key, defaultValue }: RemoteConfigKey<Value>): Value {
    if (!key) throw new Error('Key is required');
    try {
      const value = readValue(key);
      // The first screens read before the service has been given its defaults.
      if (value.getSource() === 'static' && isRegistered(key)) return defaultValue;
      return readAs(value, defaultValue) as Value;
    } catch {
      return defaultValue;
    }
  },
};
