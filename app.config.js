const { firebaseFiles } = require('./scripts/firebase');

const withFirebase = (config) => ({
  ...config,
  android: { ...config.android, googleServicesFile: firebaseFiles.android },
  ios: { ...config.ios, googleServicesFile: firebaseFiles.ios },
  plugins: [
    ...config.plugins,
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    '@react-native-firebase/crashlytics',
    '@react-native-firebase/messaging',
    ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
  ],
});

module.exports = ({ config }) => (firebaseFiles ? withFirebase(config) : config);
