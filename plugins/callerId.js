/**
 * Puts the Truecaller client id and a query for its links into the Android manifest if the
 * settings have an id; otherwise the config stays as it was.
 */
const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const { truecaller_client_id } = require('./settings');

const named = (name) => [{ $: { 'android:name': name } }];

/** Android hides the apps whose links a manifest doesn't name. */
const TRUECALLER_LINKS = {
  action: named('android.intent.action.VIEW'),
  data: [{ $: { 'android:scheme': 'truecallersdk' } }],
};

module.exports = (config) => {
  if (!truecaller_client_id) return config;
  return withAndroidManifest(config, (mod) => {
    const { getMainApplicationOrThrow, addMetaDataItemToMainApplication } = AndroidConfig.Manifest;
    addMetaDataItemToMainApplication(
      getMainApplicationOrThrow(mod.modResults),
      'com.truecaller.android.sdk.ClientId',
      truecaller_client_id,
    );
    // Needs a manifest that already has a queries element with an intent list; without them this
    // line throws.
    mod.modResults.manifest.queries[0].intent.push(TRUECALLER_LINKS);
    return mod;
  });
};
