// Wrong settings that only a plugin came upon would end a build with a long trace.
require('./plugins/settings');
const { firebaseFiles, registeredApps } = require('./scripts/firebase');

/**
 * Without Firebase, the push plugin's stand-down comes first in the list, ahead of the plugins
 * that the config brings, and iOS gets no static frameworks.
 */
const withoutFirebase = (config) => ({
  ...config,
  plugins: [
    './plugins/withoutPush',
    ...config.plugins,
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
  ],
});

/**
 * The spreads stand first, so the registered iOS identifier and the Firebase files win over what
 * the config holds.
 */
function withFirebase(config) {
  const { android, ios } = registeredApps();
  // Keeps the configured package if it is registered, else takes the first one: with `a.b` and
  // `a.c` registered, `a.c` stays, but `x.y` becomes `a.b`.
  const id = android.includes(config.android.package) ? config.android.package : android[0];
  return {
    ...config,
    android: { ...config.android, package: id, googleServicesFile: firebaseFiles.android },
    ios: { ...config.ios, bundleIdentifier: ios, googleServicesFile: firebaseFiles.ios },
    plugins: [
      ...config.plugins,
      ['@react-native-firebase/app', { ios: { disableSPM: true } }],
      '@react-native-firebase/crashlytics',
      '@react-native-firebase/messaging',
      [
        'expo-build-properties',
        {
          ios: {
            enableSceneSupport: true,
            useFrameworks: 'static',
            // They include React Native's headers, which a framework can't.
            forceStaticLinking: [
              'RNCallKeep',
              'react-native-fbsdk-next',
              'react-native-maps',
              'react-native-webengage',
              'twilio-video-react-native-sdk',
            ],
          },
        },
      ],
    ],
  };
}

module.exports = ({ config }) => (firebaseFiles ? withFirebase(config) : withoutFirebase(config));
