const { withPlugins } = require('expo/config-plugins');

/** Android's map takes its key from the build; it is the one in the app's own settings. */
const { mapApiKey = 'AIza'.padEnd(39, '0') } = JSON.parse(
  process.env.EXPO_PUBLIC_TOVI_SETTINGS || '{}',
);

module.exports = (config) =>
  withPlugins(config, [['react-native-maps', { androidGoogleMapsApiKey: mapApiKey }]]);
