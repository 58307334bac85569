const { dependencies } = require('./package.json');
const settings = require('./plugins/settings');
const { firebaseFiles } = require('./scripts/firebase');

const { EXPO_PUBLIC_TOVI_MODE, EXPO_PUBLIC_TOVI_SANDBOX, EXPO_PUBLIC_TOVI_SETTINGS } = process.env;
const isForOperator =
  !EXPO_PUBLIC_TOVI_SANDBOX && Boolean(EXPO_PUBLIC_TOVI_MODE || EXPO_PUBLIC_TOVI_SETTINGS);

/** The settings without which a service's library is of no use. */
const KEYS = {
  '@ajitpatel28/react-native-truecaller': 'truecaller_client_id',
  'react-native-fbsdk-next': 'facebook_app_id',
  'react-native-webengage': 'webengage_license',
};

const unlinked = { platforms: { android: null, ios: null } };
const without = (names) => Object.fromEntries(names.map((name) => [name, unlinked]));

module.exports = {
  dependencies: {
    // Only Android lets an app read messages, or ask for the phone's own number.
    'react-native-otp-verify': { platforms: { ios: null } },
    '@ajitpatel28/react-native-truecaller': { platforms: { ios: null } },
    // Each system rings by a library of its own.
    'react-native-callkeep': { platforms: { android: null } },
    'react-native-notify-kit': { platforms: { ios: null } },
    // An app holds one WebRTC: that of the operator's video service, which also routes the sound, or
    // the one for the stand-in servers.
    ...without(
      isForOperator
        ? ['react-native-webrtc', 'react-native-incall-manager']
        : ['@twilio/video-react-native-sdk'],
    ),
    ...without(Object.keys(KEYS).filter((name) => !settings[KEYS[name]])),
    // Firebase's native parts can't be built without the operator's files.
    ...(!firebaseFiles &&
      without(
        Object.keys(dependencies).filter((name) => name.startsWith('@react-native-firebase/')),
      )),
  },
};
