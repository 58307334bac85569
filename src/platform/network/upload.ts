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
}

export interface UploadResult {
  status: number;
  /** The reply's JSON, or its text when it is none. */
  data: unknown;
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/**
 * Sends a form by POST and resolves with any reply, whatever its status; rejects when none comes.
 * "Content-Type" stays unset, since only the sender knows the boundary that belongs in it.
 */
export function uploadWithProgress({ url, form, headers = {}, onProgress }: Upload) {
  return new Promise<UploadResult>((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open('POST', url);
    Object.entries(headers).forEach(([name, value]) => request.setRequestHeader(name, value));
    request.upload.onprogress = ({ loaded, total, lengthComputable }) =>
      onProgress?.(lengthComputable ? { loaded, total } : { loaded });
    request.onload = () => resolve({ status: request.status, data: parsed(request.responseText) });
    const fail = () => reject(new Error('Network request failed'));
    request.onerror = fail;
    request.onabort = fail;
    request.ontimeout = fail;
    request.send(form);
  });
}
