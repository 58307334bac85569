import { showAlert } from '@/platform/dialogs/alerts';
import { PICK_CANCELLED } from '@/platform/media/pictures';

/** What a picker brought, if anything. Tells why it failed, unless the person closed it. */
export async function picked<Files>(pick: () => Promise<Files>): Promise<Files | undefined> {
  try {
    return await pick();
  } catch (error) {
    const { message } = error as Error;
    if (message !== PICK_CANCELLED) showAlert({ title: message });
    return undefined;
  }
}
