import type { ZavuEvent } from '@/model/records/events';
import { openAddress } from '@/platform/outside/links';
import { EnvironmentConfig } from '@/services/config';
import { openWhatsApp } from '@/services/contact';
import { webAddress } from '@/services/links/webAddress';

type EventWithButton = Pick<ZavuEvent, 'eventType' | 'serviceType' | 'buttonName' | 'buttonLink'>;

/** What stands on the button by which viewers come to the host's offer, if there is one. */
export function buttonLabel({
  serviceType,
  buttonName,
  buttonLink,
}: EventWithButton): string | undefined {
  if (serviceType === 'service') return 'CONTACT ME';
  if (serviceType === 'entertainment') return buttonName === 'Whatsapp' ? 'WHATSAPP' : undefined;
  if (!buttonLink || !buttonName) return undefined;
  return buttonName === 'followme' ? 'FOLLOW ME' : buttonName.toUpperCase();
}

/** The public id of the account to whose profile the button leads. */
export const profileBehind = ({ buttonLink = '' }: EventWithButton): string | undefined =>
  buttonLink.split(`${EnvironmentConfig.deep_link_base_url}/users/?id=`)[1];

/** Resolves with whether there was anything to open the button's link with. */
export function openButtonLink(event: EventWithButton): Promise<boolean> {
  const { eventType, serviceType, buttonName = '', buttonLink = '' } = event;
  if (buttonName.toLowerCase() !== 'whatsapp') return openAddress(webAddress(buttonLink) ?? '');

  const phone = `91${buttonLink.replace(/\D/g, '').slice(-10)}`;
  const text = eventType === 'video' ? 'Hello Tovi Seller, I have a question' : '';
  if (serviceType === 'entertainment') return openWhatsApp({ phone, text });
  return openAddress(`https://wa.me/${phone}${text && `?text=${encodeURIComponent(text)}`}`);
}
