import type { UploadProgress, UploadResult } from '@/platform/upload';

import { EnvironmentConfig, type Environment } from '../config';
import { Utils } from '../utils';
import { fillPath, type PathName, type PathValue } from './path';
import * as requests from './request';
import type { Params } from './request';

/** What servers commonly answer. A failure's body comes here too, so every member may be missing. */
export interface ServerReply {
  message?: string;
  success?: boolean;
  status?: number | string;
  statusCode?: number;
  data?: unknown;
}

/** What an endpoint function resolves with, whatever happened: callers test the value. */
export type ApiResult<Reply extends object = object> = Omit<ServerReply, keyof Reply> &
  Partial<Reply>;

/** One argument of an endpoint function: the argument object, or a single value for the path. */
type Argument = ParamsArgument<object> | ValueArgument<string>;

interface ParamsArgument<Fields extends object> {
  kind: 'params';
  /** Fields that go into the path and not into the body. */
  pathOnly: readonly string[];
  /** Carries the type only. */
  fields?: Fields;
}

interface ValueArgument<Name extends string> {
  kind: 'value';
  name: Name;
}

export const params = <Fields extends object = Params>(
  ...pathOnly: (keyof Fields & string)[]
): ParamsArgument<Fields> => ({ kind: 'params', pathOnly });

export const value = <Name extends string>(name: Name): ValueArgument<Name> => ({
  kind: 'value',
  name,
});

/** The path's values that no argument of their own brings: fields of the argument object. */
type PathFields<Path extends string, Arguments extends readonly Argument[]> = {
  [
    Name in Exclude<
      PathName<Path>,
      'now' | Extract<Arguments[number], ValueArgument<string>>['name']
    >
  ]: PathValue;
};

type CallArguments<Path extends string, Arguments extends readonly Argument[]> = {
  [Index in keyof Arguments]: Arguments[Index] extends ParamsArgument<infer Fields>
    ? Fields & PathFields<Path, Arguments> & { token?: string | undefined }
    : PathValue;
};

export type EndpointFunction<Arguments extends readonly unknown[]> = <
  Reply extends object = object,
>(
  ...args: Arguments
) => Promise<ApiResult<Reply>>;

type Send = (base: string, path: string, body: Params | undefined) => Promise<Response>;

const senders = {
  get: (base, path, body = {}) => requests.GET(body, base, path),
  post: requests.POST,
  put: (base, path, body = {}) => requests.PUT(base, path, body),
  del: (base, path, body = {}) => requests.DELETE(body, base, path),
} satisfies Record<string, Send>;

function withoutFields(body: Params, fields: readonly string[]): Params {
  return Object.fromEntries(Object.entries(body).filter(([name]) => !fields.includes(name)));
}

function endpoints(send: Send, base: string) {
  return <
    const Path extends string,
    const Arguments extends readonly Argument[] = [ParamsArgument<object>],
  >(
    path: Path,
    ...declared: Arguments
  ) => {
    const expected: readonly Argument[] = declared.length ? declared : [params()];

    const call = async (...args: unknown[]): Promise<unknown> => {
      const pathValues: Record<string, unknown> = {};
      let body: Params | undefined;
      try {
        expected.forEach((argument, index) => {
          if (argument.kind === 'value') {
            pathValues[argument.name] = args[index];
            return;
          }
          const given = args[index] as Params | undefined;
          Object.assign(pathValues, { ...given, ...pathValues });
          body =
            given && argument.pathOnly.length ? withoutFields(given, argument.pathOnly) : given;
        });
        const response = await send(base, fillPath(path, pathValues), body);
        return await response.json();
      } catch (failure) {
        return Utils.handleError(failure);
      }
    };
    return call as EndpointFunction<CallArguments<Path, Arguments>>;
  };
}

/** Makes the endpoint functions of one service; a path names its values in braces. */
export function service(baseName: keyof Environment) {
  const base = EnvironmentConfig[baseName];
  return {
    get: endpoints(senders.get, base),
    post: endpoints(senders.post, base),
    put: endpoints(senders.put, base),
    del: endpoints(senders.del, base),
    /** Resolves with the upload client's record: the parsed reply is its `data`. */
    uploadWithProgress:
      (path: string) =>
      async (
        form: FormData,
        token: string,
        onProgress: (progress: UploadProgress) => void,
      ): Promise<Partial<UploadResult>> => {
        try {
          return await requests.POSTFILEUPLOADWITHPROGRESS(base, path, form, token, onProgress);
        } catch (failure) {
          return (await Utils.handleError(failure)) as Partial<UploadResult>;
        }
      },
    upload:
      (path: string) =>
      async <Reply extends object = object>(
        form: FormData,
        token?: string,
      ): Promise<ApiResult<Reply>> => {
        try {
          const response = await requests.POSTFILEUPLOAD(base, path, form, token);
          return (await response.json()) as ApiResult<Reply>;
        } catch (failure) {
          return (await Utils.handleError(failure)) as ApiResult<Reply>;
        }
      },
  };
}
