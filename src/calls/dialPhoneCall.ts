import { showAlert } from '@/platform/dialogs/alerts';
import { dial } from '@/platform/outside/links';

/** Hands the number to the phone's dialler. */
export async function dialPhoneCall(number = ''): Promise<void> {
  if (!(await dial(number))) showAlert({ title: 'Phone number is not available' });
}
