import type { Page } from '@playwright/test';

import { press } from './fixtures';

/** Takes an entry of a drop-down. */
export async function choose(page: Page, list: string, entry: string) {
  await press(page, list);
  await press(page, entry);
}

/** Fills in the fields of these names. */
export async function fill(page: Page, texts: Record<string, string>) {
  for (const [name, text] of Object.entries(texts)) {
    await page.getByRole('textbox', { name, exact: true }).fill(text);
  }
}

/** Gives a picture of the library by the button that asks for one. */
export async function choosePicture(page: Page, button: string) {
  const chooser = page.waitForEvent('filechooser');
  await press(page, button);
  await press(page, 'Photo Library');
  await (await chooser).setFiles('assets/images/favicon.png');
  await press(page, 'Choose');
}
