import type { Page } from '@playwright/test';

import { expect, press } from './fixtures';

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

/** Gives a file by the button that asks for one. */
export async function chooseFile(
  page: Page,
  button: string,
  file: Parameters<Page['setInputFiles']>[1],
) {
  const chooser = page.waitForEvent('filechooser');
  await press(page, button);
  await (await chooser).setFiles(file);
}

/** Takes the picture as it is, and waits until the field of this button has it. */
export async function cropPicture(page: Page, button: string) {
  await press(page, 'Choose');
  await expect(page.getByRole('button', { name: `Remove: ${button}` })).toBeVisible();
}

/** Gives a picture of the library by the button that asks for one. */
export async function choosePicture(page: Page, button: string) {
  const chooser = page.waitForEvent('filechooser');
  await press(page, button);
  await press(page, 'Photo Library');
  await (await chooser).setFiles('assets/images/favicon.png');
  await cropPicture(page, button);
}

/** Turns the wheel behind a field to a day (2027-12-31) or a time (18:30), or leaves it as it is. */
export async function turnWheel(page: Page, field: 'Date' | 'Start Time', value?: string) {
  await page.getByRole('button', { name: field }).click();
  const wheel = page.locator('input[type=date], input[type=time]');
  if (value) await wheel.fill(value);
  await press(page, 'DONE');
  await expect(wheel).toBeHidden();
}

const DAY = 24 * 60 * 60_000;

/** The day in India, so many days from now. */
export const dayAhead = (days: number) =>
  new Intl.DateTimeFormat('en-CA', { timeZone: 'Asia/Kolkata' }).format(Date.now() + days * DAY);
