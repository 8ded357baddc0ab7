import { withTimeLimit } from '#/core/timeLimit';
import type { UploadFile } from '#/graphql/graphql';
import { appendFile } from '#/platform/files/formFile';

/** iPhones give up a request after this time, while Android and browsers would wait forever. */
const LONGEST_WAIT_MS = 60_000;

/** These are never given up, as a second try could move money twice or lose an API key's secret. */
export const AWAITED_MUTATIONS = ['paymentCapture', 'paymentRefund', 'merchantApiKeysCreate'];

const LOOPBACK_HOSTS = ['localhost', '127.0.0.1', '[::1]'];

/** Requests carry session cookies, so outside the own machine only HTTPS is allowed. */
function refuseUnsafeAddress(address: string) {
  const { protocol, hostname } = new URL(address);
  const staysOnDevice = LOOPBACK_HOSTS.includes(hostname);
  if (protocol !== 'https:' && !staysOnDevice) {
    throw new Error(`The GraphQL server must be reached over https, not at ${address}.`);
  }
}

type FileInPlace = { path: string; file: UploadFile };

function isUploadFile(value: object): value is UploadFile {
  return 'uri' in value && 'type' in value && 'name' in value;
}

/** The value with null where files were; the files go into the given list. */
function takeFilesOut(value: unknown, path: string, files: FileInPlace[]): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (isUploadFile(value)) {
    files.push({ path, file: value });
    return null;
  }
  if (Array.isArray(value)) {
    return value.map((item, index) => takeFilesOut(item, `${path}.${index}`, files));
  }
  const fields = Object.entries(value).map(([name, field]) => [
    name,
    takeFilesOut(field, `${path}.${name}`, files),
  ]);
  return Object.fromEntries(fields);
}

/** The GraphQL multipart request: the operation, then where each file belongs, then the files. */
async function makeForm(operations: unknown, files: FileInPlace[]) {
  const form = new FormData();
  form.append('operations', JSON.stringify(operations));
  form.append('map', JSON.stringify({ ...files.map(({ path }) => [path]) }));
  for (const [index, { file }] of files.entries()) await appendFile(form, String(index), file);
  return form;
}

type Answer = { data?: object; errors?: (string | { extensions?: object })[] };

function parseAnswer(body: string): Answer | undefined {
  try {
    const answer = JSON.parse(body);
    return answer?.data || Array.isArray(answer?.errors) ? answer : undefined;
  } catch {
    return undefined;
  }
}

/**
 * A server may send a GraphQL answer under an HTTP status that tells of an error. It is read like
 * any other, and each of its errors names the status.
 */
async function readAsAnswer(response: Response) {
  if (response.status < 400) return response;
  const body = await response.text();
  const { status } = response;
  const headers = new Headers(response.headers);
  const answer = parseAnswer(body);
  if (!answer) return new Response(body, { status, headers });
  // Under this type an answer counts whatever its status.
  headers.set('content-type', 'application/graphql-response+json');
  const errors = answer.errors?.map((each) => {
    const error = typeof each === 'string' ? { message: each, extensions: {} } : each;
    return { ...error, extensions: { ...error.extensions, http: { status } } };
  });
  return new Response(JSON.stringify({ ...answer, errors }), { status, headers });
}

async function send(address: string, request: RequestInit) {
  refuseUnsafeAddress(address);
  const { variables, ...operation } = JSON.parse(String(request.body));
  const files: FileInPlace[] = [];
  const otherVariables = takeFilesOut(variables, 'variables', files);
  if (AWAITED_MUTATIONS.includes(operation.operationName)) return fetch(address, request);
  if (files.length === 0) return withTimeLimit(fetch(address, request), LONGEST_WAIT_MS);

  const headers = new Headers(request.headers);
  headers.delete('content-type'); // The form brings its own, with its boundary.
  const body = await makeForm({ ...operation, variables: otherVariables }, files);
  return fetch(address, { ...request, headers, body });
}

/** Sends a GraphQL request, as a form when its variables hold files. */
export const uploadFetch = async (address: string, request: RequestInit) =>
  readAsAnswer(await send(address, request));
