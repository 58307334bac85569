/*
 * Shows one notice at a time: the browser's own where permission is granted and the constructor
 * works, else a popover built into the page. Both kinds report a tap through onTap, which
 * watchNoticeTaps sets and which is read at the moment of the tap, so a listener that comes after
 * the notice still hears it. The sound is played by the page for either kind.
 */
import ring from '../../../assets/sounds/seller_notify_ring.wav';
import { element } from '../dialogs/browserDialog';
import { startSound } from '../media/browserSound';
import type { Notice } from './notices.types';
import { checkPermission } from '../permissions/permissions';

export type { Notice, NoticeChannel, NoticeSound } from './notices.types';

/** A new notice takes the place of the one before. */
const NOTICE = 'some_tag';

const SHOWN_MS = 10_000;

const STYLE = `
.tovi-notice {
  position: fixed;
  inset: 12px 0 auto;
  z-index: 10000;
  display: flex;
  width: min(388px, calc(100vw - 24px));
  box-sizing: border-box;
  margin: 0 auto;
  padding: 0;
  border: 0;
  border-radius: 12px;
  background: #fff;
  box-shadow: 0 4px 24px rgb(0 0 0 / 30%);
  font: 14px/1.4 NunitoSans-Regular, system-ui, sans-serif;
  overflow-wrap: anywhere;
}
.tovi-notice button { border: 0; background: none; color: #333; font: inherit; cursor: pointer; }
.tovi-notice .open { flex: 1; padding: 12px 0 12px 16px; text-align: left; }
.tovi-notice strong { display: block; color: #000; font: 15px/1.4 NunitoSans-Bold, system-ui, sans-serif; }
.tovi-notice .close { width: 48px; font-size: 22px; }
`;

/**
 * Kept so that removeNotices can close it. The latest is enough, since notices share a tag and
 * replace one another.
 */
let inBrowser: Notification | undefined;

/**
 * Holds one listener: a later watchNoticeTaps takes the place of an earlier one.
 */
let onTap: ((data: Notice['data']) => void) | undefined;

/** Phones' browsers show none of their own without a page's service worker: they throw. */
function showInBrowser({ title, text, data }: Notice): boolean {
  try {
    // With the same tag a replacement would appear silently; renotify makes it alert the person
    // again.
    const options = { body: text, tag: NOTICE, renotify: true };
    const notice = new Notification(title, options);
    inBrowser = notice;
    notice.onclick = () => {
      window.focus();
      notice.close();
      onTap?.(data);
    };
    return true;
  } catch {
    return false;
  }
}

/**
 * Runs at once in a visible page. In a hidden one the next change can only be to visible, so
 * listening once is enough.
 */
const whenSeen = (run: () => void) =>
  document.hidden ? document.addEventListener('visibilitychange', run, { once: true }) : run();

function showInPage({ title, text, data }: Notice) {
  // The old notice's timer may still fire later, but its close removes its own element, not the
  // new one.
  document.getElementById(NOTICE)?.remove();
  // A manual popover stays when the person clicks elsewhere or presses Escape, and "alert" has
  // screen readers announce it.
  const notice = element('div', {
    id: NOTICE,
    className: 'tovi-notice',
    popover: 'manual',
    role: 'alert',
  });
  const close = () => notice.remove();
  // The style sits inside the notice, so it comes and goes with it.
  notice.append(
    element('style', { textContent: STYLE }),
    element(
      'button',
      {
        className: 'open',
        onclick: () => {
          close();
          onTap?.(data);
        },
      },
      element('strong', { textContent: title }),
      element('span', { textContent: text }),
    ),
    element('button', { className: 'close', ariaLabel: 'Close', textContent: '×', onclick: close }),
  );
  // Has to come before showPopover, which throws for an element outside the document.
  document.body.append(notice);
  // Above dialogs, too, except in older browsers.
  notice.showPopover?.();
  // The ten seconds count from when the page is seen, so a notice that comes to a hidden tab is
  // still there when the person returns.
  whenSeen(() => setTimeout(close, SHOWN_MS));
}

/** Shows the browser's own notice where that is allowed, else one in the page. */
export async function showNotice(notice: Notice): Promise<void> {
  const isAllowed = (await checkPermission('notifications')) === 'granted';
  // Without permission the browser's notice is not even tried; with it, a false result leads to
  // the page's notice.
  if (!isAllowed || !showInBrowser(notice)) showInPage(notice);
  if (notice.sound && notice.sound !== 'default') startSound({ src: String(ring) });
}

export async function removeNotices(): Promise<void> {
  // The last notice may be in either place, so both are cleared.
  inBrowser?.close();
  document.getElementById(NOTICE)?.remove();
}

/** Tells the data of each notice that is tapped. */
export function watchNoticeTaps(listener: (data: Notice['data']) => void): () => void {
  onTap = listener;
  return () => {
    // Stopping an older watch must not silence a newer one: if A watches, then B, and A stops,
    // onTap is still B.
    if (onTap === listener) onTap = undefined;
  };
}
