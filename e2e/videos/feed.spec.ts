/*
 * Watches videos in the feed and on their own pages, and comments, likes and follows there while
 * requests fail, wait or lose their reply. The helpers read the state from the page itself: a feed
 * page is counted by its Like button, a playing video by its index in the document. Faults are
 * queued on the sandbox's traffic before the step that meets them, and the town's lists then show
 * what was really stored.
 */
import type { Page } from '@playwright/test';

import { faults } from '../../sandbox/traffic';
import { closeAlert, deliver, expect, press, test } from '../helpers/fixtures';
import { openRoute } from '../helpers/openRoute';
import { signInBefore } from '../helpers/storedAccount';
import { videosBy } from '../helpers/videosBy';

/**
 * Matches the beginning of the name, because a number follows it. Like finds the button whatever
 * its count, while Like 0 or Comments 7 checks the count as well.
 */
const rail = (page: Page, what: string) =>
  page.getByRole('button', { name: new RegExp(`^${what}`) });

/** A page each. */
const expectPages = (page: Page, count: number) => expect(rail(page, 'Like')).toHaveCount(count);

/**
 * Lists the indexes of the videos that are not paused and compares the whole list: [1] means that
 * the second plays and the others stand still, [] that none plays. It polls because playback
 * changes some time after a swipe.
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

/**
 * A wheel turn goes to whatever lies under the pointer, so the pointer is put over the feed first.
 * The tests count on one call moving the feed by one page.
 */
async function swipe(page: Page) {
  await page.mouse.move(150, 300);
  await page.mouse.wheel(0, 500);
}

test('a seller comes from a link to the feed, which plays one video after the other', async ({
  page,
  sandbox,
}) => {
  await signInBefore(page, sandbox, sandbox.town.seller);
  await page.goto('/videos?id=clip7');
  await expect(page.getByText('A garland in under a minute')).toBeVisible();
  await expectPlaying(page, [0]);
  await press(page, 'Back');

  await expectPages(page, 2);
  // The feed waits for a first press on the play button. From then on the video that is swiped to
  // plays by itself, and the one before it stops.
  await expectPlaying(page, []);
  await page.getByRole('button', { name: 'Play the video' }).first().click();
  await expectPlaying(page, [0]);

  await swipe(page);
  // Pages are added as the end comes near. There are 2 at first and 6 after the first swipe; that
  // number holds up to index 4, and the swipe to index 5, the last of the six, makes it 10.
  await expectPages(page, 6);
  await expectPlaying(page, [1]);
  for (const shown of [2, 3, 4]) {
    await swipe(page);
    await expectPlaying(page, [shown]);
  }
  await expectPages(page, 6);
  await swipe(page);
  await expectPages(page, 10);

  // Index 5 is the page in view by now. In a low, wide window its buttons still have to fit in
  // completely, which is what a ratio of 1 asks for.
  await page.setViewportSize({ width: 740, height: 360 });
  for (const what of ['Like', 'Share']) {
    await expect(rail(page, what).nth(5)).toBeInViewport({ ratio: 1 });
  }
  await page.setViewportSize({ width: 360, height: 740 });

  await press(page, 'First video');
  await expectPlaying(page, [0]);
  // The pages were added from videos that had been fetched together, so ten of them and the way
  // back to the first cost a single request.
  expect(sandbox.traffic.to('/videos/filterhls')).toHaveLength(1);
});

test('the feed and a video of its own page come back from failures', async ({ page, sandbox }) => {
  await signInBefore(page, sandbox, sandbox.town.seller);
  await page.goto('/');
  sandbox.traffic.next('/videos/filterhls', { status: 500, body: { message: 'Closed' } });
  await openRoute(page, 'Home');
  await closeAlert(page, 'Closed');
  await press(page, 'TRY AGAIN');
  await expectPages(page, 2);

  sandbox.traffic.next('/videos/detail/', faults.errorPage);
  await page.goto('/videos?id=clip7');
  await closeAlert(page, 'Please try again');
  // A reply can report success and still hold no video. The page has to treat it like a failure,
  // with the same alert and another TRY AGAIN.
  const empty = { success: true, message: 'Video found successfully.' };
  sandbox.traffic.next('/videos/detail/', { body: empty });
  await press(page, 'TRY AGAIN');
  await closeAlert(page, 'Please try again');
  await press(page, 'TRY AGAIN');
  await expect(page.getByText('A garland in under a minute')).toBeVisible();
});

test('the feed asks again for videos that did not come, as soon as one swipes on', async ({
  page,
  sandbox,
}) => {
  const { town, traffic } = sandbox;
  // The feed is expected to show the published videos in the order of the town's list, so their
  // titles tell which page should be in view.
  const feed = town.videos.filter(({ status }) => status === 'Published');
  await signInBefore(page, sandbox, town.seller);
  await page.goto('/');
  await openRoute(page, 'Home');
  await expectPages(page, 2);
  // Eleven videos are one more than the first request brings. The swipes to index 8 and 9 each ask
  // for more and are refused; the one to index 10 finds no fault queued, and the eleventh video
  // has to appear.
  for (const [index, { title = '' }] of feed.slice(0, 11).entries()) {
    // The first ten have come at once.
    const isRefused = index === 8 || index === 9;
    if (isRefused) traffic.next('/videos/filterhls', { status: 500, body: { message: 'Closed' } });
    // The first video is in view without a swipe.
    if (index) await swipe(page);
    await expect(page.getByText(title.slice(0, 30)).first()).toBeInViewport();
    if (isRefused) await closeAlert(page, 'Closed');
  }
});

test('a buyer comments on a video, likes it and follows its maker', async ({ page, sandbox }) => {
  const { buyer, comments, follows, likes } = sandbox.town;
  await signInBefore(page, sandbox, buyer);
  await page.goto('/videos?id=clip1');

  await rail(page, 'Comments 7').click();
  await page.getByPlaceholder('Type Something ...').fill('What a sight!');
  // Although the reply is lost, the comment has to appear, empty the field and raise the count
  // from 7 to 8. The town's list then shows that it was stored once, and not again by a second
  // attempt.
  sandbox.traffic.next('/reviews/create', faults.replyLost);
  await press(page, 'Send');
  await expect(page.getByText(/a (few seconds|minute) ago/)).toBeVisible();
  await expect(page.getByPlaceholder('Type Something ...')).toHaveValue('');
  await press(page, 'Close');
  await expect(rail(page, 'Comments 8')).toBeVisible();
  expect(comments.filter(({ comment }) => comment === 'What a sight!')).toHaveLength(1);

  // A refused like has to leave the count at 0, or the second press would not find its button.
  // That press is answered normally, and the count and the pressed state change together.
  sandbox.traffic.next('/videos/like', { status: 500, body: { message: 'Closed' } });
  await rail(page, 'Like 0').click();
  await closeAlert(page, 'Closed');
  await rail(page, 'Like 0').click();
  await expect(rail(page, 'Like 1')).toHaveAttribute('aria-pressed', 'true');
  await expect.poll(() => likes[buyer.userId]).toEqual(['clip1']);

  await page.goto(`/videos?id=${videosBy(sandbox, 'asha')[0]?.videoId}`);
  sandbox.traffic.next('/accounts/follow', faults.replyLost);
  await press(page, 'Follow');
  await expect.poll(() => follows[buyer.userId]).toContain('asha');
  await expect(page.getByRole('button', { name: 'Followed' })).toBeVisible();
  // This press would end the follow. As the server refuses, the button has to go on showing
  // Followed, which is what the town still holds.
  sandbox.traffic.next('/accounts/follow', { status: 500, body: {} });
  await press(page, 'Followed');
  await expect(page.getByRole('button', { name: 'Followed' })).toBeVisible();

  // For a buyer who came by a link, Back leads to the shops. A seller comes to the feed instead.
  await press(page, 'Back');
  await expect(page.frameLocator('iframe').getByText('All shops')).toBeVisible();
});

test('from a video one comes to its maker, to another video and back', async ({
  page,
  sandbox,
}) => {
  // Both videos are by one maker: the first is opened by its address, the second from his profile.
  // Their comment counts, 7 and 0, tell which of them is on the screen on the way back.
  const [first, second] = videosBy(sandbox, 'tara');
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto(`/videos?id=${first?.videoId}`);
  await press(page, 'Profile of Tara Nilgiri');
  await page.getByRole('button', { name: second?.title }).first().click();
  await expect(rail(page, 'Comments 0')).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByText('PROFILE', { exact: true }).first()).toBeVisible();
  await press(page, 'Back');
  await expect(rail(page, 'Comments 7')).toBeVisible();
  await expectPlaying(page, [0]);
});

test('a typed comment outlasts a notice, and the next one waits until it is sent', async ({
  page,
  sandbox,
}) => {
  const { buyer, comments } = sandbox.town;
  const field = page.getByPlaceholder('Type Something ...');
  await signInBefore(page, sandbox, buyer);
  await page.goto('/videos?id=clip1');
  await rail(page, 'Comments').click();
  await field.fill('What a sight!');

  // From what a notice opened, a buyer comes back to where he was.
  await openRoute(page, 'SingleVideoScreen', { video_id: 'clip7' });
  await expect(page.getByText('A garland in under a minute')).toBeVisible();
  await expect(field).toBeHidden();
  await press(page, 'Back');
  // The draft has to come back with the page it was typed on, although another video covered it
  // meanwhile.
  await expect(field).toHaveValue('What a sight!');

  // With the first comment held, the second is sent while the first is still under way. It has to
  // wait and then go out by itself. The count rises from 7 to 9, and the filter finds two
  // comments, so neither was dropped or stored twice.
  const first = sandbox.traffic.hold('/reviews/create');
  await press(page, 'Send');
  await field.fill('And the sound!');
  await press(page, 'Send');
  await deliver(page, first);
  await expect(page.getByText('And the sound!')).toBeVisible();
  await expect(field).toHaveValue('');
  const texts = comments.map(({ comment }) => comment);
  expect(texts.filter((text) => /sight!|sound!/.test(text))).toHaveLength(2);
  await press(page, 'Close');
  await expect(rail(page, 'Comments 9')).toBeVisible();

  await rail(page, 'Comments').click();
  // The two replies are used in the order they are queued. The first comment is held, and the
  // second, which waits for it, gets the 500. By then the buyer is back at the shops, and the
  // alert still has to reach him there.
  const third = sandbox.traffic.hold('/reviews/create');
  sandbox.traffic.next('/reviews/create', { status: 500, body: { message: 'Closed' } });
  for (const text of ['Once more!', 'And again!']) {
    await field.fill(text);
    await press(page, 'Send');
  }
  await press(page, 'Close');
  await press(page, 'Back');
  await expect(page.getByRole('tab', { name: 'SHOP' })).toBeVisible();
  await deliver(page, third);
  await closeAlert(page, 'Closed');
});
