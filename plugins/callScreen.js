/**
 * Declares the calling library's connection service inside the main application of the Android
 * manifest, so that the system's telecom service can bind to it.
 */
const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** The phone's own call screen reaches the app by this service. */
const SERVICE = {
  $: {
    'android:name': 'io.wazo.callkeep.VoiceConnectionService',
    'android:label': 'Tovi',
    'android:permission': 'android.permission.BIND_TELECOM_CONNECTION_SERVICE',
    'android:foregroundServiceType': 'phoneCall',
    'android:exported': 'true',
  },
  'intent-filter': [{ action: [{ $: { 'android:name': 'android.telecom.ConnectionService' } }] }],
};

module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    const name = SERVICE.$['android:name'];
    // An entry of the same name is dropped first, so a manifest that already has the service still
    // ends with one, holding these attributes.
    const others = (application.service ?? []).filter(({ $ }) => $['android:name'] !== name);
    application.service = [...others, SERVICE];
    return mod;
  });
