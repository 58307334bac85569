import { showAlert } from '../dialogs/alerts';
import type { PickedFile } from './pictures.types';

/**
 * Reads the chosen pictures one after another: all at once, they can need more memory than the phone
 * has. Of those that can't be read it tells how many there are, and the others stay.
 */
export async function readPictures<Chosen>(
  chosen: readonly Chosen[],
  read: (one: Chosen) => Promise<PickedFile>,
): Promise<PickedFile[]> {
  const pictures: PickedFile[] = [];
  for (const one of chosen) {
    const picture = await read(one).catch(() => undefined);
    if (picture) pictures.push(picture);
  }
  const failed = chosen.length - pictures.length;
  if (failed) showAlert({ title: `${failed} of ${chosen.length} pictures can not be shown` });
  return pictures;
}
