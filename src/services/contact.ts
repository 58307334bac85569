import { showAlert } from '@/platform/dialogs/alerts';
import { dial, writeWhatsApp } from '@/platform/outside/links';

/** Hands the number to the phone's dialler. */
export async function dialPhoneCall(number = ''): Promise<void> {
  if (!(await dial(number))) showAlert({ title: 'Phone number is not available' });
}

/** Opens WhatsApp with a text to send, and resolves with whether there is one. */
export async function openWhatsApp(message: { text: string; phone?: string }): Promise<boolean> {
  const isOpened = await writeWhatsApp(message);
  if (!isOpened) showAlert({ title: 'Make sure Whatsapp installed on your device' });
  return isOpened;
}
