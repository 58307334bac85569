const { require: load } = require('tsx/cjs/api');

const config = (file) => load(`../src/services/config/${file}`, __filename);

// A build runs in several processes, of which the first passes this on to the others.
if (!process.env.TOVI_SETTINGS_CHECKED) {
  const placeholders = config('checkSettings').checkSettings(process.env);
  if (placeholders.length && !process.env.EXPO_PUBLIC_TOVI_SANDBOX) {
    // Some of the build's tools read the standard output.
    console.warn(`These settings are still placeholders: ${placeholders.join(', ')}.`);
  }
  process.env.TOVI_SETTINGS_CHECKED = 'yes';
}

/** The settings that the app is built with, its own and those from the environment. */
module.exports = config('index').EnvironmentConfig;
