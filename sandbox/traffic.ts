import type { RequestHandler, Response } from 'express';

export interface ReceivedRequest {
  method: string;
  /** The address behind the origin, with its query. */
  path: string;
  headers: Record<string, string | string[] | undefined>;
  body: unknown;
}

/** What is to happen to a reply in place of the servers' own. */
export interface Fault {
  /** The servers do as they were asked before anything happens to their reply. */
  acts?: boolean;
  /** Nothing is sent before this. */
  until?: Promise<void>;
  /** The connection stays open and nothing comes. */
  silent?: boolean;
  /** The connection breaks and no reply comes. */
  lost?: boolean;
  status?: number;
  /** A record is sent as JSON, a text as it is. */
  body?: object | string;
}

/** What networks and servers do most: `traffic.next('/review', faults.replyLost)`. */
export const faults = {
  silent: { silent: true },
  refused: { lost: true },
  replyLost: { acts: true, lost: true },
  errorPage: { status: 500, body: '<html><h1>Server Error</h1></html>' },
} satisfies Record<string, Fault>;

/** Browsers send a request anew when its connection breaks before the reply has begun. */
function breakOff(response: Response): void {
  response.writeHead(200, { 'Content-Type': 'application/json', 'Content-Length': 2 });
  response.write('{', () => response.destroy());
}

/** Whether the fault leaves the servers' own reply as it is. */
async function meet(fault: Fault, response: Response): Promise<boolean> {
  await fault.until;
  if (fault.lost) breakOff(response);
  else if (fault.status || fault.body) response.status(fault.status ?? 200).send(fault.body);
  return !(fault.silent || fault.lost || fault.status || fault.body);
}

interface AwaitedFault extends Fault {
  text: string;
}

export interface HeldReply {
  text: string;
  release: () => void;
}

/** What the servers received, and the faults that tests ask for. */
export class Traffic {
  readonly requests: ReceivedRequest[] = [];
  private faults: AwaitedFault[] = [];

  /** The next request whose "METHOD path" holds this text meets the fault; several queue up. */
  next(text: string, fault: Fault): void {
    this.faults.push({ text, ...fault });
  }

  /** Makes the next reply as late as the test likes. */
  hold(text: string, fault: Fault = { acts: true }): HeldReply {
    let release!: () => void;
    const until = new Promise<void>((resolve) => (release = resolve));
    this.next(text, { ...fault, until });
    return { text, release };
  }

  /** The requests whose "METHOD path" holds this text, oldest first. */
  to(text: string): ReceivedRequest[] {
    return this.requests.filter(({ method, path }) => `${method} ${path}`.includes(text));
  }

  private takeFault(request: string): Fault | undefined {
    const index = this.faults.findIndex(({ text }) => request.includes(text));
    return index < 0 ? undefined : this.faults.splice(index, 1)[0];
  }

  /** Goes behind the parsing of bodies. */
  readonly handle: RequestHandler = async (request, response, next) => {
    const { method, originalUrl: path, headers } = request;
    this.requests.push({ method, path, headers, body: request.body });

    const fault = this.takeFault(`${method} ${path}`);
    if (fault?.acts) {
      const send = response.send.bind(response);
      response.send = (body) => {
        response.send = send;
        void meet(fault, response).then((isUnchanged) => isUnchanged && send(body));
        return response;
      };
    }
    if (!fault || fault.acts || (await meet(fault, response))) next();
  };
}
