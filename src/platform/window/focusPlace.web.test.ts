/*
 * Checks that focusHeading leaves the focus in an open dialog and moves it to the page's heading
 * later.
 */
import { focusHeading } from './focusPlace.web';

test('a page that a dialog led to has the focus once the dialog has faded out', () => {
  jest.useFakeTimers();
  document.body.innerHTML =
    '<main><h1 role="heading">CHARGES</h1></main><div aria-modal="true"><button></button></div>';
  const dialog = document.querySelector('div')!;
  dialog.querySelector('button')!.focus();
  focusHeading(document.querySelector('main'));
  expect(dialog.contains(document.activeElement)).toBe(true);
  // Must go before the timers run, as the delayed attempt gives up while a dialog is still shown.
  dialog.remove();
  jest.runAllTimers();
  expect(document.activeElement?.textContent).toBe('CHARGES');
});
