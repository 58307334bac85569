import { showAlert } from '@/platform/alerts';
import { dial } from '@/platform/links';

/** Hands the number to the phone's dialler. */
export async function dialPhoneCall(number = ''): Promise<void> {
  if (!(await dial(number))) showAlert({ title: 'Phone number is not available' });
}
