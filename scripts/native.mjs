// Makes the Android and the iOS project as a phone's build would, in a folder that it leaves empty.
import { execFileSync } from 'node:child_process';
import { cpSync, mkdtempSync, readdirSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

import { findMisfits } from './androidLibraries.js';

/**
 * Compared with the names at the top of the project only; deeper folders of the same name are
 * copied. `.env.local` stays out so that the first round runs without the operator's settings.
 */
const LEFT_OUT = ['node_modules', 'dist', '.git', '.expo', '.env.local', 'android', 'ios'];
const KEYS = {
  truecaller_client_id: 'tovi',
  facebook_app_id: '1234567890',
  facebook_client_token: 'tovi',
  webengage_license: 'tovi',
};
/**
 * The JSON is full of double quotes, so single ones enclose it in the env file.
 */
const OPERATOR_FILES = {
  '.env.local': `EXPO_PUBLIC_TOVI_SETTINGS='${JSON.stringify(KEYS)}'`,
  'google-services.json':
    '{"client": [{"client_info": {"android_client_info": {"package_name": "example.tovi.shops"}}}]}',
  'GoogleService-Info.plist':
    '<plist version="1.0"><dict><key>BUNDLE_ID</key><string>example.tovi.shops</string></dict></plist>',
};

const SERVICES = [
  '@twilio/video-react-native-sdk',
  'react-native-fbsdk-next',
  'react-native-webengage',
];
/** What only some builds hold. No app can be built with both libraries for calls. */
const OPERATOR_LIBRARIES = {
  android: ['@ajitpatel28/react-native-truecaller', ...SERVICES],
  ios: SERVICES,
};
const STAND_IN_LIBRARIES = { android: ['react-native-webrtc'], ios: ['react-native-webrtc'] };
/**
 * The check in `makeProjects` compares joined names, so order counts: each list above must name
 * its libraries in the order they have here.
 */
const CHOSEN_LIBRARIES = [...OPERATOR_LIBRARIES.android, ...STAND_IN_LIBRARIES.android];

const project = mkdtempSync(join(tmpdir(), 'tovi-'));

/**
 * The command is split at its spaces, so no argument may contain one. With 'pipe' the output is
 * returned, otherwise it goes to the terminal. A command that fails throws, which ends the run by
 * way of `finally`.
 */
function run(command, output = 'inherit') {
  // Placeholders do here.
  const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1', TOVI_SETTINGS_CHECKED: 'yes' };
  const stdio = ['ignore', output, 'inherit'];
  return execFileSync('npx', command.split(' '), { cwd: project, env, stdio });
}

function checkLibraries(dependencies) {
  const libraries = dependencies.map(({ name, platforms }) => ({ name, ...platforms.android }));
  const misfits = findMisfits(libraries);
  if (misfits.length) throw new Error(`Not made for this React Native:\n${misfits.join('\n')}`);
}

function makeProjects(libraries) {
  run('expo prebuild --clean --no-install');
  for (const platform of ['android', 'ios']) {
    run(`expo-modules-autolinking verify --platform ${platform}`);
    const list = `expo-modules-autolinking react-native-config --json --platform ${platform}`;
    const { dependencies } = JSON.parse(run(list, 'pipe'));
    // This finds a library too many as well as one too few: with an extra one linked, the two
    // strings differ and the run stops.
    const linked = CHOSEN_LIBRARIES.filter((name) => name in dependencies).join(', ');
    const expected = libraries[platform].join(', ');
    if (linked !== expected) throw new Error(`${platform} holds ${linked}, not ${expected}`);
    if (platform === 'android') checkLibraries(Object.values(dependencies));
  }
}

try {
  for (const name of readdirSync('.').filter((entry) => !LEFT_OUT.includes(entry))) {
    cpSync(name, join(project, name), { recursive: true });
  }
  // A link spares copying the packages. The removal at the end deletes the link, not the folder it
  // leads to.
  symlinkSync(resolve('node_modules'), join(project, 'node_modules'));
  makeProjects(STAND_IN_LIBRARIES);

  // The operator's builds have these files, and other plugins with them.
  for (const [name, text] of Object.entries(OPERATOR_FILES)) {
    writeFileSync(join(project, name), text);
  }
  // `--clean` makes the second round start from new native folders, not from those of the first.
  makeProjects(OPERATOR_LIBRARIES);
} finally {
  rmSync(project, { recursive: true, force: true });
}
