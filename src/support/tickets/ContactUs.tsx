import { FormScroll } from '@/ui/forms';
import { Page } from '@/ui/pages';

import { TicketForm } from './TicketForm';
import { contactTicket } from './ticketKinds';

/** Where everybody can write to the operator, guests included. */
export const ContactUs = () => (
  <Page title="CONNECT WITH US">
    <FormScroll>
      <TicketForm kind={contactTicket} />
    </FormScroll>
  </Page>
);
