const { withPlugins } = require('expo/config-plugins');

const { mapApiKey } = require('./settings');

/** Android's map takes its key from the build. */
module.exports = (config) =>
  withPlugins(config, [['react-native-maps', { androidGoogleMapsApiKey: mapApiKey }]]);
