// @ts-check

/**
 * The app around this page; alone in a browser the page speaks to itself.
 * @type {{ ReactNativeWebView?: { postMessage: (text: string) => void } }}
 */
const { ReactNativeWebView: phone } = /** @type {any} */ (window);

/** @param {string} text */
export function post(text) {
  if (phone) phone.postMessage(text);
  else parent.postMessage(text, location.origin);
}

/**
 * @param {string} eventType
 * @param {unknown} [data]
 */
export const tell = (eventType, data = null) => post(JSON.stringify({ eventType, data }));

export const leave = () => tell('EXIT');

/** @param {(message: { eventType: string, data: any }) => void} handle */
export function hear(handle) {
  /** @param {Event} event */
  const listen = (event) => {
    const { data, source } = /** @type {MessageEvent} */ (event);
    const isFromApp = phone || (source === parent && parent !== window);
    if (isFromApp && typeof data === 'string') handle(JSON.parse(data));
  };
  // Android delivers messages to the document.
  addEventListener('message', listen);
  document.addEventListener('message', listen);
}
