import type { Request, RequestHandler, Response } from 'express';

import type { Account, Town } from '../town';

type Values = Record<string, string>;
type ApiRequest<Body> = Request<Values, unknown, Body, Values>;
type ApiHandler<Body> = RequestHandler<Values, unknown, Body, Values>;

/** Thrown by a handler: the sentence reaches the person, as the app reads it with these statuses. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly status: 400 | 401 | 404 | 409 | 422 | 500 = 400,
    readonly details: object = {},
  ) {
    super(message);
  }
}

/** Files, live pictures, and links to orders and people, which are kept by path. */
const OWN_ADDRESS = /^\/(files\/|riri\/|oo\?|users\/\?)/;

/** Each device gets the servers' own addresses with the origin that it asked. */
export function withOrigin(body: object, origin: string): string {
  return JSON.stringify(body, (_key, value: unknown) =>
    typeof value === 'string' && OWN_ADDRESS.test(value) ? origin + value : value,
  );
}

/** What a device sends back is kept without its origin again. */
export const withoutOrigin = <Body>(body: Body, origin: string): Body =>
  JSON.parse(JSON.stringify(body), (_key, value: unknown) => {
    if (typeof value !== 'string' || !value.startsWith(origin)) return value;
    const path = value.slice(origin.length);
    return OWN_ADDRESS.test(path) ? path : value;
  }) as Body;

export const originOf = (request: Pick<Request, 'protocol' | 'get'>) =>
  `${request.protocol}://${request.get('host')}`;

/** The refused reply's body. */
function refuse(failure: unknown, response: Response): object {
  if (!(failure instanceof Refusal)) throw failure;
  response.status(failure.status);
  return { success: false, message: failure.message, ...failure.details };
}

/** Makes handlers out of functions that return the reply's body or throw a `Refusal`. */
export function handlersFor(town: Town) {
  const open =
    <Body>(answer: (request: ApiRequest<Body>, response: Response) => object): ApiHandler<Body> =>
    (request, response) => {
      let body: object;
      try {
        body = answer(request, response);
      } catch (failure) {
        body = refuse(failure, response);
      }
      response.type('json').send(withOrigin(body, originOf(request)));
    };

  /** Whoever asks; guests send no token, and a deleted account is nobody's any more. */
  const accountOf = (request: { get: (header: string) => string | undefined }) => {
    const session = town.sessions.get(request.get('authorization') ?? '');
    return session && town.accounts.find((account) => account === session.account);
  };

  const signedIn = <Body>(answer: (account: Account, request: ApiRequest<Body>) => object) =>
    open<Body>((request) => {
      const account = accountOf(request);
      if (!account) throw new Refusal('Please login to continue.', 401);
      return answer(account, request);
    });

  return { open, signedIn, accountOf };
}
