/**
 * Copies a picture into the Android project's resources and names it in the manifest as the large
 * icon of Expo's notifications. The two steps belong together, as the manifest refers to the
 * resource that the copy provides.
 */
const { copyFileSync, mkdirSync } = require('node:fs');
const { join } = require('node:path');
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');

const FILE = 'notice_picture.png';

function copyPicture(mod) {
  const { projectRoot, platformProjectRoot } = mod.modRequest;
  const folder = join(platformProjectRoot, 'app/src/main/res/drawable-nodpi');
  mkdirSync(folder, { recursive: true });
  copyFileSync(join(projectRoot, 'assets/images', FILE), join(folder, FILE));
  return mod;
}

function namePicture(mod) {
  const { getMainApplicationOrThrow, addMetaDataItemToMainApplication } = AndroidConfig.Manifest;
  // The reference is the file's name without .png, so both change together; 'resource' writes it
  // as android:resource instead of android:value.
  addMetaDataItemToMainApplication(
    getMainApplicationOrThrow(mod.modResults),
    'expo.modules.notifications.large_notification_icon',
    '@drawable/notice_picture',
    'resource',
  );
  return mod;
}

/** Android's notices show the app's icon, too. The launcher's own is in layers, which they can't show. */
module.exports = (config) =>
  withAndroidManifest(withDangerousMod(config, ['android', copyPicture]), namePicture);
