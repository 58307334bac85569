/*
 * Runs findMisfits on a small made-up library in a temporary folder, against the React Native that
 * is installed.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { findMisfits } from './androidLibraries';

const sourceDir = mkdtempSync(join(tmpdir(), 'library-'));
mkdirSync(join(sourceDir, 'src'));
afterAll(() => rmSync(sourceDir, { recursive: true }));

/**
 * Imports that must pass in every case: a whole package, a member, a class and an interface made
 * during the build.
 */
const IMPORTS = `import com.facebook.react.bridge.*
import com.facebook.react.bridge.UiThreadUtil.runOnUiThread
import com.facebook.react.uimanager.events.Event
import com.facebook.react.viewmanagers.ExampleManagerInterface
`;

// A plain parameter such as viewTag hides nothing; with `val` it becomes a field and does.
test.each([
  ['class Ended(viewTag: Int, val code: Int) : Event<Ended>(viewTag)', []],
  [
    'class Ended(private val viewTag: Int) :\n  Event<Ended>(viewTag)',
    ['example: Ended.kt hides the viewTag of Event'],
  ],
  [
    'import com.facebook.react.UiThreadUtil',
    ['example: Ended.kt imports com.facebook.react.UiThreadUtil, which is gone'],
  ],
])('sees whether a library fits React Native: %j', (code, misfits) => {
  // Each case overwrites the same file, so none sees another's code.
  writeFileSync(join(sourceDir, 'src/Ended.kt'), IMPORTS + code);
  expect(findMisfits([{ name: 'example', sourceDir }])).toEqual(misfits);
});
