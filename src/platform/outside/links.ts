import { Linking, Platform } from 'react-native';

import { openUrl, WHATSAPP } from './openUrl';

const WEB_ADDRESS = /^https?:\/\//i;
const APP_LINK = /^(tel|telprompt|mailto|whatsapp|upi):/i;

/** Tells the links that are opened while the app runs, until the result is called. */
export function watchLinks(listener: (link: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

async function open(url: string, allowed: RegExp): Promise<boolean> {
  if (!allowed.test(url)) return false;
  try {
    await openUrl(url);
    return true;
  } catch {
    return false;
  }
}

// Each of these resolves with whether it could be opened. Android answers an earlier question, what
// it could open, only for apps that a build names.

/** Opens a page outside the app, in the browser. Addresses other than http and https are refused. */
export const openAddress = (address: string) => open(address, WEB_ADDRESS);

/** Hands a link for the dialler, the mail program, WhatsApp or a UPI app to the system. */
export const openAppLink = (link: string) => open(link, APP_LINK);

/** Mail addresses and UPI ids keep their at sign, which some apps don't decode. */
const encoded = (value: string) => encodeURIComponent(value).replace(/%40/g, '@');

export async function dial(number: string): Promise<boolean> {
  const digits = number.replace(/[^\d+]/g, '');
  return digits !== '' && openAppLink(`${Platform.OS === 'ios' ? 'telprompt' : 'tel'}:${digits}`);
}

export const writeMail = (address: string) => openAppLink(`mailto:${encoded(address)}`);

/** Without a number, the person chooses whom to send the text to. */
export function writeWhatsApp({ text, phone }: { text: string; phone?: string }): Promise<boolean> {
  const to = phone ? `&phone=${encoded(phone)}` : '';
  return open(`${WHATSAPP}?text=${encoded(text)}${to}`, /./);
}

export const payByUpi = (upiId: string) => openAppLink(`upi://pay?pa=${encoded(upiId)}`);
