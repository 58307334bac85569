import { omit } from 'es-toolkit/object/omit';
import { WebSocket } from 'ws';

import type { CallConfirmationMessage, CallPayload } from '@/model/records/calls';

import type { Sandbox } from '../../sandbox/server';
import type { Account } from '../../sandbox/town';

/** A phone with an older release. All that it says in a call repeats what it knows of the call. */
export class OlderPhone {
  private call: CallPayload = {};
  private readonly token: string;

  constructor(
    private readonly sandbox: Sandbox,
    account: Account,
    hear: (message: CallConfirmationMessage) => void,
  ) {
    const { town, origins } = sandbox;
    this.token = town.newId('token');
    town.sessions.set(this.token, { account });
    const socket = new WebSocket(`${origins[0]!.replace('http', 'ws')}/ws/tovi-${account._id}`);
    socket.on('message', (text: Buffer) => {
      const { message } = JSON.parse(text.toString()) as { message: Record<string, string> };
      if (message.event === 'calling') this.call = message;
      // The order is JSON within JSON, so it is parsed a second time; a missing or empty one is
      // passed on unparsed.
      const order = message.order && (JSON.parse(message.order) as object);
      hear({ ...message, order } as CallConfirmationMessage);
    });
  }

  async send(payload: CallPayload) {
    if (payload.event === 'calling') this.call = payload;
    // The payload is spread last, so its fields win over the remembered ones.
    await fetch(`${this.sandbox.origins[0]}/calls/call`, {
      method: 'POST',
      headers: { Authorization: this.token, 'Content-Type': 'application/json' },
      body: JSON.stringify({ ...omit(this.call, ['event']), ...payload }),
    });
  }
}
