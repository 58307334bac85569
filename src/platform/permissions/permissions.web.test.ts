/*
 * Checks that the browser is asked for notices only after a click, even one that a button stops
 * from spreading.
 */
import { requestPermission } from './permissions.web';

test('the question for notices comes after the first press, though a button keeps that to itself', async () => {
  const ask = jest.fn(async () => 'granted');
  Object.assign(globalThis, { Notification: { requestPermission: ask } });
  Object.assign(navigator, { permissions: { query: async () => ({ state: 'prompt' }) } });
  const button = document.body.appendChild(document.createElement('button'));
  const asked: number[] = [];
  button.onclick = (event) => {
    event.stopPropagation();
    asked.push(ask.mock.calls.length);
  };

  const answer = requestPermission('notifications');
  // Lets the permission query settle, so that the window listens before the button is pressed.
  await new Promise((resolve) => setTimeout(resolve));
  button.click();
  expect(await answer).toBe('granted');
  expect(asked).toEqual([0]);
});
