import { showAlert } from '../dialogs/alerts';

const told = new Set<string>();

/** For a facility that this build was made without: says so once. */
export function tellMissing(facility: string): void {
  if (told.has(facility)) return;
  told.add(facility);
  showAlert({ title: 'Not in this version', message: `This version of Tovi has no ${facility}.` });
}
