/*
 * Builds the deep link of an event from the configured base address and shares it within a fixed
 * invitation text.
 */
import { EnvironmentConfig } from '@/services/config';
import { shareText } from '@/services/shareLink';

/** Opens an event in the app. */
export const eventLink = (eventId: string) =>
  `${EnvironmentConfig.deep_link_base_url}/event/?id=${eventId}`;

export const shareEventLink = (eventId: string) =>
  shareText({
    title: 'Event Link',
    message: `Check out this upcoming live event on Tovi Riri: ${eventLink(eventId)}`,
  });
