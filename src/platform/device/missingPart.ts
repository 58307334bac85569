import { showAlert } from '../dialogs/alerts';
import { canRestart, restart } from './restart';

/** Why a part of the app is missing from a site that answers: a browser's tab can outlive its release. */
export const NEW_VERSION = 'There is probably a new version of Tovi.';

/** Resolves with false when the site doesn't answer, which is nothing that a restart would mend. */
export async function offerRestart(): Promise<boolean> {
  if (!(await canRestart())) return false;
  showAlert({
    title: 'This part could not be loaded',
    message: `${NEW_VERSION} Reload the page to get it. A call ends then, and what you have typed is lost.`,
    buttons: [
      { text: 'Not now', style: 'cancel' },
      { text: 'Reload', onPress: () => void restart() },
    ],
  });
  return true;
}

/** Loads what somebody has pressed for, or says why it doesn't come. */
export async function loadOrTell<Part>(load: () => Promise<Part>): Promise<Part | undefined> {
  try {
    return await load();
  } catch {
    if (!(await offerRestart())) showAlert({ title: 'No Internet Connection' });
    return undefined;
  }
}
