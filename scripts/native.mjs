// Makes the Android and the iOS project as a phone's build would, in a folder that it leaves empty.
import { execFileSync } from 'node:child_process';
import { cpSync, mkdtempSync, readdirSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

const LEFT_OUT = ['node_modules', 'dist', '.git', '.expo', '.env.local', 'android', 'ios'];
const OPERATOR_FILES = {
  '.env.local': 'EXPO_PUBLIC_TOVI_MODE=production',
  'google-services.json':
    '{"client": [{"client_info": {"android_client_info": {"package_name": "example.tovi.shops"}}}]}',
  'GoogleService-Info.plist':
    '<plist version="1.0"><dict><key>BUNDLE_ID</key><string>example.tovi.shops</string></dict></plist>',
};

/** The app holds one of them, and can't be built with both. */
const CALL_LIBRARIES = ['react-native-webrtc', '@twilio/video-react-native-sdk'];

const project = mkdtempSync(join(tmpdir(), 'tovi-'));

function run(command, output = 'inherit') {
  const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1' };
  const stdio = ['ignore', output, 'inherit'];
  return execFileSync('npx', command.split(' '), { cwd: project, env, stdio });
}

function makeProjects(callLibrary) {
  run('expo prebuild --clean --no-install');
  for (const platform of ['android', 'ios']) {
    run(`expo-modules-autolinking verify --platform ${platform}`);
    const list = `expo-modules-autolinking react-native-config --json --platform ${platform}`;
    const { dependencies } = JSON.parse(run(list, 'pipe'));
    const linked = CALL_LIBRARIES.filter((name) => name in dependencies).join(' and ');
    if (linked !== callLibrary) throw new Error(`${platform} is built with ${linked}`);
  }
}

try {
  for (const name of readdirSync('.').filter((entry) => !LEFT_OUT.includes(entry))) {
    cpSync(name, join(project, name), { recursive: true });
  }
  symlinkSync(resolve('node_modules'), join(project, 'node_modules'));
  makeProjects('react-native-webrtc');

  // The operator's builds have these files, and other plugins with them.
  for (const [name, text] of Object.entries(OPERATOR_FILES)) {
    writeFileSync(join(project, name), text);
  }
  makeProjects('@twilio/video-react-native-sdk');
} finally {
  rmSync(project, { recursive: true, force: true });
}
