// Makes the Android and the iOS project as a phone's build would, in a folder that it leaves empty.
import { execFileSync } from 'node:child_process';
import { cpSync, mkdtempSync, readdirSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

const LEFT_OUT = ['node_modules', 'dist', '.git', '.expo', 'android', 'ios'];
const FIREBASE_FILES = {
  'google-services.json':
    '{"client": [{"client_info": {"android_client_info": {"package_name": "example.tovi.shops"}}}]}',
  'GoogleService-Info.plist':
    '<plist version="1.0"><dict><key>BUNDLE_ID</key><string>example.tovi.shops</string></dict></plist>',
};

const project = mkdtempSync(join(tmpdir(), 'tovi-'));

function run(...command) {
  const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1' };
  execFileSync('npx', command, { cwd: project, env, stdio: 'inherit' });
}

function makeProjects() {
  run('expo', 'prebuild', '--clean', '--no-install');
  for (const platform of ['android', 'ios']) {
    run('expo-modules-autolinking', 'verify', '--platform', platform);
  }
}

try {
  for (const name of readdirSync('.').filter((entry) => !LEFT_OUT.includes(entry))) {
    cpSync(name, join(project, name), { recursive: true });
  }
  symlinkSync(resolve('node_modules'), join(project, 'node_modules'));
  makeProjects();

  // The operator's builds have these files, and other plugins with them.
  for (const [name, text] of Object.entries(FIREBASE_FILES)) {
    writeFileSync(join(project, name), text);
  }
  makeProjects();
} finally {
  rmSync(project, { recursive: true, force: true });
}
