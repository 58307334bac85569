const handlers: (() => boolean)[] = [];

const isField = (target: EventTarget | null) =>
  target instanceof HTMLElement && target.matches('input, textarea, select');

/** One that moves in or out takes the press too, which is not meant for the page below it. */
const isModalShown = () => document.querySelector('[aria-modal=true]') !== null;

/** A dialog of the browser's, above everything else. It has buttons, and keeps keys to itself. */
const isAlertShown = () => document.querySelector('dialog[open]') !== null;

/** Returns whether somebody took the press. */
function pressBack(): boolean {
  if (isAlertShown()) return true;
  if (!isModalShown()) return [...handlers].reverse().some((handler) => handler());
  // The toolkit's modals know no other way to be closed.
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
  return true;
}

/** The last key that went down here. The page hears only the end of one that closes a file picker. */
let pressedKey = '';

function onKeyDown({ key }: KeyboardEvent) {
  pressedKey = key;
}

/** Nobody else hears the key: the side menu's library would close the menu below a modal as well. */
function onKeyUp(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.target === document) return;
  const isMeant = pressedKey === event.key;
  pressedKey = '';
  if (isAlertShown()) return;
  event.stopPropagation();
  if (isMeant && (isModalShown() || !isField(event.target))) pressBack();
}

/** A second press can come before the first one is heard of. */
const KEPT_ENTRIES = 2;

/**
 * The browser tells of its back button only by leaving an entry of the page's own history. It passes
 * over entries that were added before somebody pressed something on the page.
 */
function addEntries() {
  for (let kept = Number(history.state); kept < KEPT_ENTRIES;) history.pushState(++kept, '');
}

function onBrowserBack() {
  if (pressBack()) addEntries();
  // Past the last kept entry this leaves the app.
  else history.back();
}

/** A press in a frame is known only by what the frame says of it. */
const onMessage = () => navigator.userActivation?.hasBeenActive && addEntries();

/** The latest handler is asked first; one that returns true ends the press. Escape acts as "back". */
export function watchBackButton(handler: () => boolean): () => void {
  if (!handlers.length) {
    window.addEventListener('keydown', onKeyDown, true);
    window.addEventListener('keyup', onKeyUp, true);
    window.addEventListener('popstate', onBrowserBack);
    window.addEventListener('click', addEntries, true);
    window.addEventListener('message', onMessage);
  }
  handlers.push(handler);
  return () => {
    handlers.splice(handlers.indexOf(handler), 1);
    if (handlers.length) return;
    window.removeEventListener('keydown', onKeyDown, true);
    window.removeEventListener('keyup', onKeyUp, true);
    window.removeEventListener('popstate', onBrowserBack);
    window.removeEventListener('click', addEntries, true);
    window.removeEventListener('message', onMessage);
  };
}
