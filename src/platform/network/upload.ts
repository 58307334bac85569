import { ANSWER_MS, NoAnswer } from './inTime';
import { withoutNulls } from './json';

export interface UploadProgress {
  /** Bytes sent so far. */
  loaded: number;
  /** Bytes to send; absent while unknown. */
  total?: number;
}

interface Upload {
  url: string;
  form: FormData;
  headers?: Record<string, string>;
  onProgress?: (progress: UploadProgress) => void;
  /** How long the server may stay silent once it has everything. */
  answerMs?: number;
}

export interface UploadResult {
  status: number;
  /** The reply's JSON, or its text when it is none. */
  data: unknown;
}

function parsed(text: string): unknown {
  try {
    return withoutNulls(JSON.parse(text) as unknown);
  } catch {
    return text;
  }
}

/**
 * Sends a form by POST and resolves with any reply, whatever its status; rejects when none comes, or
 * when nothing moves any more. "Content-Type" stays unset, since only the sender knows the boundary
 * that belongs in it.
 */
export function uploadWithProgress(upload: Upload) {
  const { url, form, headers = {}, onProgress, answerMs = ANSWER_MS } = upload;
  let timer: ReturnType<typeof setTimeout>;
  return new Promise<UploadResult>((resolve, reject) => {
    const request = new XMLHttpRequest();
    const fail = () => reject(new NoAnswer('Network request failed'));
    const expectMore = (limit = ANSWER_MS) => {
      clearTimeout(timer);
      timer = setTimeout(() => {
        fail();
        request.abort();
      }, limit);
    };
    request.open('POST', url);
    Object.entries(headers).forEach(([name, value]) => request.setRequestHeader(name, value));
    request.upload.onprogress = ({ loaded, total, lengthComputable }) => {
      expectMore(lengthComputable && loaded === total ? answerMs : ANSWER_MS);
      onProgress?.(lengthComputable ? { loaded, total } : { loaded });
    };
    request.onprogress = () => expectMore();
    request.onload = () => resolve({ status: request.status, data: parsed(request.responseText) });
    request.onerror = fail;
    request.onabort = fail;
    request.send(form);
    expectMore();
  }).finally(() => clearTimeout(timer));
}
