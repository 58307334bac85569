const { withAndroidManifest } = require('expo/config-plugins');

const optional = (name) => ({
  $: {
    'android:name': name,
    'android:required': 'false',
    // Libraries ask for it.
    'tools:replace': 'android:required',
  },
});

/** Google Play hides the app from phones that lack what it asks for, such as a camera that focuses. */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    mod.modResults.manifest['uses-feature'] = [
      optional('android.hardware.camera'),
      optional('android.hardware.camera.autofocus'),
    ];
    return mod;
  });
