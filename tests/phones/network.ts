/*
 * Carries the app's requests into the sandbox world and hands the answers back as events.
 * `sendRequest` brings both systems' ways of calling to one shape, `send` adds cookies and writes
 * the body, and `answer` turns the outcome into `tellApp` calls that carry the request's id. The
 * cookie jar, the files and the line come from the caller, so changes made there count for the
 * next request. Blobs live in a map that the network, blob and file reader modules share.
 */
import type { TellApp } from './appRun';
import type { Os } from './packageSources';
import type { SandboxWorld } from './sandboxWorld';
import type { TurboAnswers } from './turboModules';

type Part = { string?: string; uri?: string; headers: HeaderList | Record<string, string> };
type Body = { string?: string; formData?: Part[] };
type HeaderList = [name: string, value: string][];
type Request = {
  method: string;
  url: string;
  headers: HeaderList | Record<string, string>;
  data: Body;
  responseType: string;
  /** Whether the jar's cookies travel with it, and the answer's are kept there. */
  withCredentials: boolean;
};

export type Line = {
  /** What is in the requests that don't get through. */
  breaksAt?: string;
};

type BlobPlace = { blobId: string };

type NetworkOptions = {
  os: Os;
  world: SandboxWorld;
  cookies: Map<string, string>;
  line: Line;
  /** What lies on the phone's disk, by address. */
  files: Map<string, Buffer>;
  tellApp: TellApp;
};

const BOUNDARY = 'part-of-a-form';

const toList = (headers: Request['headers']): HeaderList =>
  Array.isArray(headers) ? headers : Object.entries(headers);

/** Phones send each part with the headers that the app gives it, and read files while they send. */
function writeForm(parts: Part[], { os, files }: NetworkOptions) {
  // A part's own text wins, even when it is empty; otherwise its file is looked up now, so one
  // deleted since the app chose it makes the request fail.
  const pieces = parts.flatMap(({ string, uri = '', headers }) => {
    // An iPhone also knows a file by its bare path.
    const address = os === 'ios' && uri.startsWith('/') ? `file://${uri}` : uri;
    const content = string ?? files.get(address);
    if (content === undefined) throw new Error(`Could not retrieve file for uri ${uri}`);
    const lines = toList(headers).map(([name, value]) => `${name}: ${value}\r\n`);
    return [`--${BOUNDARY}\r\n${lines.join('')}\r\n`, content, '\r\n'];
  });
  // The closing boundary is written even for a form without parts. Text and file contents both
  // become buffers here, so that binary files aren't forced through a string.
  return Buffer.concat([...pieces, `--${BOUNDARY}--\r\n`].map((piece) => Buffer.from(piece)));
}

export const writeCookies = (cookies: Map<string, string>) =>
  [...cookies].map((pair) => pair.join('=')).join('; ');

function keepCookies(response: Response, cookies: NetworkOptions['cookies']) {
  for (const line of response.headers.getSetCookie()) {
    // From `a=b=c; Path=/` this takes the name `a` and the value `b=c`; attributes such as the
    // path are ignored. An empty value deletes the cookie, and a line that doesn't match changes
    // nothing.
    const [, name = '', value = ''] = line.match(/^([^=]+)=([^;]*)/) ?? [];
    if (value) cookies.set(name, value);
    else cookies.delete(name);
  }
}

/** React Native's networking, which the app's `fetch` stands on. */
export function createNetwork(options: NetworkOptions): TurboAnswers {
  const { os, world, cookies, line, tellApp } = options;
  const blobs = new Map<string, string>();
  let lastRequestId = 0;

  async function send({ method, url, headers, data, withCredentials }: Request) {
    // Only plain text bodies are searched, not forms. The throw rejects the promise, which
    // `answer` reports to the app as a failed request.
    if (line.breaksAt && data.string?.includes(line.breaksAt)) throw new Error('The line broke.');
    const allHeaders = new Headers(toList(headers));
    // The jar replaces a cookie header that the app set itself. An empty jar gives an empty
    // header, which `world.send` drops when it adds its own cookie.
    if (withCredentials) allHeaders.set('cookie', writeCookies(cookies));
    // The boundary has to be the one that `writeForm` puts between the parts, so this overrides
    // the app's content type.
    if (data.formData) allHeaders.set('content-type', `multipart/form-data; boundary=${BOUNDARY}`);
    const body = data.formData ? writeForm(data.formData, options) : data.string;
    return world.send(url, { method, headers: allHeaders, body });
  }

  async function answer(id: number, request: Request) {
    try {
      const response = await send(request);
      if (request.withCredentials) keepCookies(response, cookies);
      const text = await response.text();
      const blob = { blobId: `response-${id}`, offset: 0, size: text.length };
      if (request.responseType === 'blob') blobs.set(blob.blobId, text);
      const answerHeaders = Object.fromEntries(response.headers);
      // The order matters: status and headers, then the data, then the completion, whose null
      // means that there was no error. A blob's text must be stored before its id is told.
      tellApp('didReceiveNetworkResponse', [id, response.status, answerHeaders, request.url]);
      tellApp('didReceiveNetworkData', [id, request.responseType === 'blob' ? blob : text]);
      tellApp('didCompleteNetworkResponse', [id, null, false]);
    } catch (error) {
      tellApp('didCompleteNetworkResponse', [id, String(error), false]);
    }
  }

  return {
    Networking: {
      sendRequest(...args: unknown[]) {
        if (os === 'ios') {
          const [request, onStart] = args as [Request, (id: number) => void];
          lastRequestId += 1;
          // Here the phone picks the id, so the app learns it before the request starts and can
          // match the events to it.
          onStart(lastRequestId);
          answer(lastRequestId, request);
        } else {
          // Here the app picks the id and passes everything by position; the two arguments skipped
          // before `withCredentials` aren't used.
          const [method, url, id, headers, data, responseType, , , withCredentials] = args;
          const request = { method, url, headers, data, responseType, withCredentials };
          answer(id as number, request as Request);
        }
      },
      clearCookies(onCleared: (hadCookies: boolean) => void) {
        // Has to be read before the jar is emptied, or the answer would be false each time.
        const hadCookies = cookies.size > 0;
        cookies.clear();
        onCleared(hadCookies);
      },
    },
    BlobModule: {
      createFromParts(parts: { data: string }[], id: string) {
        blobs.set(id, parts.map(({ data }) => data).join(''));
      },
      release: (id: string) => blobs.delete(id),
    },
    FileReaderModule: {
      readAsText: ({ blobId }: BlobPlace) => blobs.get(blobId),
      // A blob holding `hi` gives `data:;base64,aGk=`; an unknown or released id gives the prefix
      // alone, where `readAsText` gives undefined.
      readAsDataURL: ({ blobId }: BlobPlace) =>
        `data:;base64,${Buffer.from(blobs.get(blobId) ?? '').toString('base64')}`,
    },
  };
}
