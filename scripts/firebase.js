const { existsSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

const files = { android: './google-services.json', ios: './GoogleService-Info.plist' };
const pathOf = (file) => join(__dirname, '..', file);
const read = (file) => readFileSync(pathOf(file), 'utf8');

/** What the operator gets from Firebase. Builds without both files do without its services. */
exports.firebaseFiles = Object.values(files).every((file) => existsSync(pathOf(file)))
  ? files
  : undefined;

/** The ids of the apps that the operator registered there; Firebase answers no others. */
exports.registeredApps = () => ({
  android: JSON.parse(read(files.android)).client.map(
    ({ client_info }) => client_info.android_client_info.package_name,
  ),
  ios: /<key>BUNDLE_ID<\/key>\s*<string>(.+)<\/string>/.exec(read(files.ios))[1],
});
