const handlers: (() => boolean)[] = [];
let refused: Event | undefined;

const isField = (target: EventTarget | null) =>
  target instanceof HTMLElement && target.matches('input, textarea, select');

/** One that moves in or out lets the event through, which is not meant for the page below it. */
const isModalShown = () => document.querySelector('[aria-modal=true]') !== null;

/** An open modal closes at this event too and then keeps it from the window. */
function onEscape(event: KeyboardEvent) {
  if (event.key !== 'Escape' || isField(event.target) || isModalShown()) return;
  if (![...handlers].reverse().some((handler) => handler())) refused = event;
}

/** The browser tells of its back button only by leaving an entry of the page's own history. */
function addEntry() {
  if (history.state !== 'app') history.pushState('app', '');
}

function onBrowserBack() {
  const press = new KeyboardEvent('keyup', { key: 'Escape', bubbles: true });
  const alertShown = document.querySelector('dialog[open]');
  if (!alertShown) document.body.dispatchEvent(press);
  if (refused === press) history.back();
  else addEntry();
}

/** The latest handler is asked first; one that returns true ends the press. Escape acts as "back". */
export function watchBackButton(handler: () => boolean): () => void {
  if (!handlers.length) {
    window.addEventListener('keyup', onEscape);
    window.addEventListener('popstate', onBrowserBack);
  }
  addEntry();
  handlers.push(handler);
  return () => {
    handlers.splice(handlers.indexOf(handler), 1);
    if (handlers.length) return;
    window.removeEventListener('keyup', onEscape);
    window.removeEventListener('popstate', onBrowserBack);
  };
}
