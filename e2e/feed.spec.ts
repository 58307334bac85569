/*
 * Small helpers for a feed of videos: they find the buttons beside a page, count the pages, tell
 * which videos play, and scroll on with the wheel.
 */
import type { Page } from '@playwright/test';

import { closeAlert, expect, press, test } from './fixtures';
import { signInBefore } from './storedAccount';

const rail = (page: Page, what: string) => page.getByRole('button', { name: new RegExp(`^${what}`) });

/** A page each. */
const expectPages = (page: Page, count: number) => expect(rail(page, 'Like')).toHaveCount(count);

/**
 * Pages count from 0, so a list of 1 means the second alone.
 */
const expectPlaying = (page: Page, pages: number[]) =>
  expect
    .poll(() =>
      page.evaluate(() =>
        [...document.querySelectorAll('video')].flatMap((video, index) =>
          video.paused ? [] : [index],
        ),
      ),
    )
    .toEqual(pages);

async function swipe(page: Page) {
  await page.mouse.move(150, 300);
  await page.mouse.wheel(0, 500);
}
