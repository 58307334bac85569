const { join } = require('node:path');
const { parseProjectEnv } = require('@expo/env');
const { require: load } = require('tsx/cjs/api');

const config = (file) => load(`../src/services/config/${file}`, __filename);

// Expo reads the files of settings only after this, Android Studio and Xcode never.
const mode = process.env.NODE_ENV ?? 'production';
const { env } = parseProjectEnv(join(__dirname, '..'), { mode, silent: true });
Object.assign(process.env, { ...env, ...process.env });

// A build runs in several processes, of which the first passes this on to the others.
if (!process.env.EXPO_PUBLIC_TOVI_SANDBOX && !process.env.TOVI_SETTINGS_CHECKED) {
  const placeholders = config('checkSettings').checkSettings(process.env);
  // Some of the build's tools read the standard output.
  if (placeholders.length) {
    console.warn(`These settings are still placeholders: ${placeholders.join(', ')}.`);
  }
  process.env.TOVI_SETTINGS_CHECKED = 'yes';
}

/** The settings that the app is built with, its own and those from the environment. */
module.exports = config('index').EnvironmentConfig;
