/*
 * Takes in help requests and stores them in the town's list of tickets. The contact form is open
 * to visitors, the support centre needs a signed-in user, and both end in the same helper, which
 * gives them the same answer.
 */
import { Router } from 'express';

import type { ContactUsTicket, SupportTicket } from '@/services/api/endpoints/app';

import type { Town } from '../town';
import { handlersFor } from './handlers';

export function supportApi(town: Town): Router {
  const { open, signedIn } = handlersFor(town);

  const keep = (ticket: ContactUsTicket | SupportTicket) => {
    town.tickets.push(ticket);
    return { success: true, message: 'Ticket has been successfully created in help desk.' };
  };

  return Router()
    .post(
      '/helpDesk',
      open<ContactUsTicket>(({ body }) => keep(body)),
    )
    .post(
      '/helpDesk/support-center',
      signedIn<SupportTicket>((_account, { body }) => keep(body)),
    );
}
