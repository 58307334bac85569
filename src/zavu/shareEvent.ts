import { EnvironmentConfig } from '@/services/config';
import { shareLink, shareText } from '@/services/links/shareLink';

const title = 'Event Link';
const text = 'Check out this upcoming live event on Tovi Riri: ';

export const shareEvent = (id: string) => shareLink({ title, text, kind: 'event', id });

/** What dialogs show of an event, to be copied. */
export const eventLink = (id: string) => `${EnvironmentConfig.deep_link_base_url}/event/?id=${id}`;

/** The same link to be shared, on the line of its text. */
export const shareEventLink = (id: string) => shareText({ title, message: text + eventLink(id) });
