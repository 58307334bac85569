import { Router } from 'express';

import type { Town } from '../town';
import { handlersFor } from './handlers';

export function supportApi(town: Town): Router {
  const { open, signedIn } = handlersFor(town);
  const message = 'Ticket has been successfully created in help desk.';
  const accept = () => ({ success: true, message });

  return Router()
    .post('/helpDesk', open(accept))
    .post('/helpDesk/support-center', signedIn(accept));
}
