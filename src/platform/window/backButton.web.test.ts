/*
 * Sends made-up browser events to the back-button watcher and counts how often the page's handler
 * is asked. Each test ends its watch, because the handlers and listeners are shared by the whole
 * module.
 */
import { watchBackButton } from './backButton.web';

test('the page below a modal that is still moving in hears of no press', () => {
  // Returns true to end the press; otherwise the watcher would go on back through the history.
  const leave = jest.fn(() => true);
  const stop = watchBackButton(leave);
  const pressBack = () => window.dispatchEvent(new PopStateEvent('popstate'));
  const modal = document.body.appendChild(document.createElement('div'));
  modal.setAttribute('aria-modal', 'true');
  // The modal takes this press, although nothing in the test closes it.
  pressBack();
  expect(leave).not.toHaveBeenCalled();

  modal.remove();
  pressBack();
  expect(leave).toHaveBeenCalledTimes(1);
  stop();
});

test('Escape that closes a bar or picker of the browser leaves the page as it is', () => {
  const leave = jest.fn(() => true);
  const stop = watchBackButton(leave);
  // Sent from the body, since the watcher ignores an Escape whose target is the document itself.
  const press = (...types: string[]) =>
    types.forEach((type) =>
      document.body.dispatchEvent(new KeyboardEvent(type, { key: 'Escape', bubbles: true })),
    );
  press('keydown', 'keyup');
  expect(leave).toHaveBeenCalledTimes(1);
  // The keyup before has cleared the remembered key, so this one has no beginning on the page and
  // is not taken as "back".
  press('keyup');
  expect(leave).toHaveBeenCalledTimes(1);
  stop();
});
