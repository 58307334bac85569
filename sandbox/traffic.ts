import type { RequestHandler } from 'express';

export interface ReceivedRequest {
  method: string;
  /** The address behind the origin, with its query. */
  path: string;
  headers: Record<string, string | string[] | undefined>;
  body: unknown;
}

/** What is to happen to a reply in place of the servers' own. */
export interface Fault {
  /** Milliseconds before anything is sent. */
  late?: number;
  /** The connection breaks and no reply comes. */
  lost?: boolean;
  status?: number;
  /** A record is sent as JSON, a text as it is. */
  body?: object | string;
}

interface AwaitedFault extends Fault {
  path: string;
}

/** What the servers received, and the faults that tests ask for. */
export class Traffic {
  readonly requests: ReceivedRequest[] = [];
  private faults: AwaitedFault[] = [];

  /** The next request whose path holds this text meets the fault; several queue up. */
  next(path: string, fault: Fault): void {
    this.faults.push({ path, ...fault });
  }

  /** The requests whose "METHOD path" holds this text, oldest first. */
  to(text: string): ReceivedRequest[] {
    return this.requests.filter(({ method, path }) => `${method} ${path}`.includes(text));
  }

  private takeFault(path: string): Fault | undefined {
    const index = this.faults.findIndex((fault) => path.includes(fault.path));
    return index < 0 ? undefined : this.faults.splice(index, 1)[0];
  }

  /** Goes behind the parsing of bodies. */
  readonly handle: RequestHandler = async (request, response, next) => {
    const { method, originalUrl: path, headers } = request;
    this.requests.push({ method, path, headers, body: request.body });

    const fault = this.takeFault(path);
    if (fault?.late) await new Promise((resolve) => setTimeout(resolve, fault.late));
    if (fault?.lost) request.socket.destroy();
    else if (fault?.status || fault?.body) response.status(fault.status ?? 200).send(fault.body);
    else next();
  };
}
