const { withPlugins } = require('expo/config-plugins');

const { facebook_app_id: appID, facebook_client_token: clientToken } = require('./settings');

/** Facebook gets the app's own events, and neither the phone's advertiser id nor events of its own. */
module.exports = (config) => {
  if (!appID) return config;
  // Its Android library ends an app that lacks it.
  if (!clientToken) throw new Error('The setting facebook_app_id needs facebook_client_token.');
  const options = { appID, clientToken, displayName: config.name };
  return withPlugins(config, [['react-native-fbsdk-next', options]]);
};
