const { dependencies } = require('./package.json');
const { firebaseFiles } = require('./scripts/firebase');

const unlinked = { platforms: { android: null, ios: null } };
const firebase = Object.keys(dependencies).filter((name) =>
  name.startsWith('@react-native-firebase/'),
);

module.exports = {
  dependencies: {
    // Only Android lets an app read messages.
    'react-native-otp-verify': { platforms: { ios: null } },
    // Each system rings by a library of its own.
    'react-native-callkeep': { platforms: { android: null } },
    'react-native-notify-kit': { platforms: { ios: null } },
    // Firebase's native parts can't be built without the operator's files.
    ...(!firebaseFiles && Object.fromEntries(firebase.map((name) => [name, unlinked]))),
  },
};
