const handlers: (() => boolean)[] = [];
let refused: Event | undefined;

const isField = (target: EventTarget | null) =>
  target instanceof HTMLElement && target.matches('input, textarea, select');

/** One that moves in or out lets the event through, which is not meant for the page below it. */
const isModalShown = () => document.querySelector('[aria-modal=true]') !== null;

/** A dialog of the browser's, above everything else. It keeps keys to itself. */
const isAlertShown = () => document.querySelector('dialog[open]') !== null;

/** An open modal closes at this event too and then keeps it from the window. */
function onEscape(event: KeyboardEvent) {
  if (event.key !== 'Escape' || isField(event.target) || isModalShown()) return;
  if (![...handlers].reverse().some((handler) => handler())) refused = event;
}

const escape = () => new KeyboardEvent('keyup', { key: 'Escape', bubbles: true });

/** The side menu listens at the body, and would close together with a modal above it. */
function leadPastMenu(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.target === document) return;
  if (isAlertShown() || !isModalShown()) return;
  event.stopPropagation();
  document.dispatchEvent(escape());
}

/** A second press can come before the first one is heard of. */
const KEPT_ENTRIES = 2;

/** The browser tells of its back button only by leaving an entry of the page's own history. */
function addEntries() {
  for (let kept = Number(history.state); kept < KEPT_ENTRIES;) history.pushState(++kept, '');
}

function onBrowserBack() {
  const press = escape();
  if (!isAlertShown()) document.body.dispatchEvent(press);
  // Past the last kept entry this leaves the app.
  if (refused === press) history.back();
  else addEntries();
}

/** The latest handler is asked first; one that returns true ends the press. Escape acts as "back". */
export function watchBackButton(handler: () => boolean): () => void {
  if (!handlers.length) {
    window.addEventListener('keyup', leadPastMenu, true);
    window.addEventListener('keyup', onEscape);
    window.addEventListener('popstate', onBrowserBack);
  }
  addEntries();
  handlers.push(handler);
  return () => {
    handlers.splice(handlers.indexOf(handler), 1);
    if (handlers.length) return;
    window.removeEventListener('keyup', leadPastMenu, true);
    window.removeEventListener('keyup', onEscape);
    window.removeEventListener('popstate', onBrowserBack);
  };
}
