import { readJson } from '@/platform/network/json';
import type { UploadProgress, UploadResult } from '@/platform/network/upload';

import { EnvironmentConfig, type Setting } from '../config';
import { Utils } from '../utils';
import { caught } from './failures';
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

/** What an endpoint function resolves with, after a failure too: callers test the value. */
export type ApiResult<Reply extends object = object> = Omit<ServerReply, keyof Reply> &
  Partial<Reply>;

/** One argument of an endpoint function: the argument object, or a single value for the path. */
type Argument = ParamsArgument<object> | ValueArgument<string>;

interface ParamsArgument<Fields extends object> {
  /** Fields that go into the path and not into the body. */
  pathOnly: readonly string[];
  /** Carries the type only. */
  fields?: Fields;
}

interface ValueArgument<Name extends string> {
  name: Name;
}

/** Its caller has to say who asks, even if that is nobody. */
interface SignedIn {
  token: string | undefined;
}

/** An argument object with these fields, the sign-in token and the values that the path names. */
export const params = <Fields extends object = object>(
  ...pathOnly: (keyof Fields & string)[]
): ParamsArgument<Fields & SignedIn> => ({ pathOnly });

/** An argument object of an endpoint that asks for no sign-in token. */
export const openParams = <Fields extends object = Params>(): ParamsArgument<Fields> => ({
  pathOnly: [],
});

export const value = <Name extends string>(name: Name): ValueArgument<Name> => ({ name });

/** Values of the path that have an argument of their own, or need none. */
type OwnValues<Arguments extends readonly Argument[]> =
  'now' | Extract<Arguments[number], ValueArgument<string>>['name'];

/** The path's other values are fields of the argument object. */
type PathFields<Path extends string, Arguments extends readonly Argument[]> = {
  [Name in Exclude<PathName<Path>, OwnValues<Arguments>>]: PathValue;
};

type CallArguments<
  Path extends string,
  Arguments extends readonly Argument[],
> = Arguments extends readonly []
  ? [params: SignedIn & PathFields<Path, Arguments>]
  : {
      [Index in keyof Arguments]: Arguments[Index] extends ParamsArgument<infer Fields>
        ? Fields & PathFields<Path, Arguments>
        : PathValue;
    };

type EndpointFunction<
  Arguments extends readonly unknown[] = readonly unknown[],
  Reply extends object = object,
> = (...args: Arguments) => Promise<ApiResult<Reply>>;

interface Row<Arguments extends readonly unknown[]> extends EndpointFunction<Arguments> {
  /** Says what the reply holds besides what all servers answer. */
  answers<Reply extends object>(): EndpointFunction<Arguments, Reply>;
}

/** A page of a list, as the servers put it into `data`. */
export interface Page<Item> {
  docs?: Item[];
  totalPages?: number;
}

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

function readArguments(declared: readonly Argument[], args: readonly unknown[]) {
  const ownValues: Record<string, unknown> = {};
  let given: Params | undefined;
  let body: Params | undefined;
  for (const [index, argument] of declared.entries()) {
    if ('name' in argument) {
      ownValues[argument.name] = args[index];
    } else {
      given = args[index] as Params | undefined;
      body = given && argument.pathOnly.length ? withoutFields(given, argument.pathOnly) : given;
    }
  }
  return { body, pathValues: { ...given, ...ownValues } };
}

/**
 * Resolves also when the request fails, so that callers only test the value. It rejects for a
 * server's explanation that is not JSON.
 */
async function settled<Result>(request: () => Promise<unknown>): Promise<Result> {
  try {
    return (await request()) as Result;
  } catch (failure) {
    const reply = await Utils.handleError(failure);
    return (reply instanceof Error ? caught(reply) : reply) as Result;
  }
}

function endpoints(send: Send, base: string) {
  return <const Path extends string, const Arguments extends readonly Argument[]>(
    path: Path,
    ...declared: Arguments
  ): Row<CallArguments<Path, Arguments>> => {
    const expected = declared.length ? declared : [params()];
    const call = <Reply extends object>(...args: CallArguments<Path, Arguments>) =>
      settled<ApiResult<Reply>>(async () => {
        const { body, pathValues } = readArguments(expected, args);
        return readJson(await send(base, fillPath(path, pathValues), body));
      });
    return Object.assign(call, { answers: () => call });
  };
}

/** Makes the endpoint functions of one service; a path names its values in braces. */
export function service(baseName: Setting) {
  const base = EnvironmentConfig[baseName];
  return {
    get: endpoints(senders.get, base),
    post: endpoints(senders.post, base),
    put: endpoints(senders.put, base),
    del: endpoints(senders.del, base),
    upload: (path: string) => (form: FormData, token?: string) =>
      settled<ApiResult>(async () =>
        readJson(await requests.POSTFILEUPLOAD(base, path, form, token)),
      ),
    /** Resolves with the upload client's record: the parsed reply is its `data`. */
    uploadWithProgress:
      (path: string) =>
      (form: FormData, token: string, onProgress: (progress: UploadProgress) => void) =>
        settled<Partial<UploadResult>>(() =>
          requests.POSTFILEUPLOADWITHPROGRESS(base, path, form, token, onProgress),
        ),
  };
}
