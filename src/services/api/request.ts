import { AppConstants } from '@/model/constants';
import { showAlert } from '@/platform/dialogs/alerts';
import { ANSWER_MS, fetchInTime, WORK_MS } from '@/platform/network/inTime';
import { isConnected } from '@/platform/network/network';
import {
  uploadWithProgress,
  type UploadProgress,
  type UploadResult,
} from '@/platform/network/upload';

import { noteServerTime } from '../serverClock';
import { Utils } from '../utils';

/** A caller's argument object: the sign-in token and the fields to send. */
export interface Params {
  token?: string | undefined;
  [field: string]: unknown;
}

const JSON_TYPE = 'application/json';

/** A browser finishes small requests of a page that is closed meanwhile, if they ask for it. */
const KEPT_ALIVE = 2000;

function refuseOffline(): never {
  showAlert({ title: 'No internet connection.', message: '', buttons: [{ text: 'Got it!' }] });
  // Callers get this record itself, as the result of their call.
  // eslint-disable-next-line @typescript-eslint/only-throw-error
  throw { [AppConstants.STATUS]: AppConstants.ERROR };
}

async function requireConnection(): Promise<void> {
  if (!(await isConnected())) refuseOffline();
}

async function send(
  url: string,
  method: string,
  token: string | undefined,
  body?: string | FormData,
): Promise<Response> {
  const headers = {
    Accept: JSON_TYPE,
    Authorization: token ?? '',
    // Only the sender of a form knows the boundary that belongs in its type.
    ...(body instanceof FormData ? {} : { 'Content-Type': JSON_TYPE }),
  };
  const keepalive = typeof body === 'string' && body.length < KEPT_ALIVE;
  const reply = await fetchInTime(
    url,
    { method, headers, body, keepalive, cache: 'no-store' },
    body instanceof FormData ? WORK_MS : ANSWER_MS,
  );
  noteServerTime(reply);
  // Without a token nobody was turned away.
  if (reply.status === 401 && token) Utils.emitEvent('logout');
  return Utils.verifyResponse(reply);
}

async function withBody(method: string, url: string, params: Params): Promise<Response> {
  await requireConnection();
  const { token, ...body } = params;
  return send(url, method, token, JSON.stringify(body));
}

/**
 * Takes the sign-in token out of the caller's own object. A field `_token` is how a caller sends a
 * body field named `token` that is not the sign-in token.
 */
function takeToken(body: Params): string | undefined {
  const { token, _token } = body;
  delete body.token;
  if (_token) {
    body.token = _token as string;
    delete body._token;
  }
  return token;
}

export async function POST(base: string, path: string, body?: Params): Promise<Response> {
  const connected = await isConnected();
  const token = body && takeToken(body);
  if (!connected) refuseOffline();
  return send(base + path, 'POST', token, body && JSON.stringify(body));
}

export const PUT = (base: string, path: string, body: Params): Promise<Response> =>
  withBody('PUT', base + path, body);

export const DELETE = (params: Params, base: string, path: string): Promise<Response> =>
  withBody('DELETE', base + path, params);

export async function GET(params: Params, base: string, path: string): Promise<Response> {
  await requireConnection();
  return send(base + path, 'GET', params.token);
}

export async function POSTFILEUPLOAD(
  base: string,
  path: string,
  form: FormData,
  token?: string,
): Promise<Response> {
  await requireConnection();
  return send(base + path, 'POST', token, form);
}

export async function POSTFILEUPLOADWITHPROGRESS(
  base: string,
  path: string,
  form: FormData,
  token: string,
  onProgress: (progress: UploadProgress) => void,
): Promise<UploadResult> {
  await requireConnection();
  return uploadWithProgress({
    url: base + path,
    form,
    headers: { Authorization: token },
    answerMs: WORK_MS,
    onProgress: (progress) => {
      Utils.log('progress data ===> ', progress);
      onProgress(progress);
    },
  });
}
