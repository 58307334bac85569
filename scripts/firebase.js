const { existsSync } = require('node:fs');
const { join } = require('node:path');

const files = { android: './google-services.json', ios: './GoogleService-Info.plist' };
const isThere = (file) => existsSync(join(__dirname, '..', file));

/** What the operator gets from Firebase. Builds without both files do without its services. */
exports.firebaseFiles = Object.values(files).every(isThere) ? files : undefined;
