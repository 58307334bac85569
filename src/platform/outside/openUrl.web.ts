/** Leads to the app where there is one, else to WhatsApp in the browser. */
export const WHATSAPP: string = 'https://api.whatsapp.com/send';

const isPhone = () => /Android|iPhone|iPad/.test(navigator.userAgent);

/** Rejects when the system has nothing to open the address with, as far as a page can know. */
export async function openUrl(url: string): Promise<void> {
  if (/^http/i.test(url)) window.open(url, '_blank', 'noopener,noreferrer');
  else if (/^upi:/i.test(url) && !isPhone()) throw new Error('No UPI app');
  else window.location.assign(url);
}
