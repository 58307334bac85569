/*
 * Checks the order of a restart: App takes its content out of the window first, and the reload
 * comes after that.
 */
import { retry } from 'es-toolkit/function/retry';
import { create } from 'react-test-renderer';

import { restart } from '@/platform/device/restart';

import { App } from './App';
import { Root } from './Root';

jest.mock('./Root', () => ({ Root: () => null }));
jest.mock('@/platform/window/AppFrame', () => ({ AppFrame: 'AppFrame' }));

beforeAll(() => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  globalThis.fetch = async () => new Response('{}');
});

it('leaves nothing in the window when it starts anew', async () => {
  const app = create(<App />);
  const shown = () => app.root.findAllByType(Root);
  // App draws nothing until its fonts and first answers are settled, so Root appears a little
  // later.
  await retry(async () => expect(shown()).toHaveLength(1), { delay: 10, retries: 400 });

  // The check sits inside the reload, because only that moment shows whether the window was empty
  // in time.
  const reloadAppAsync = jest.fn(async () => expect(shown()).toHaveLength(0));
  Object.assign(globalThis.expo, { reloadAppAsync });
  await restart();
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);
  app.unmount();
});
