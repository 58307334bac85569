const { getDefaultConfig } = require('expo/metro-config');

const directImports = require('./scripts/directImports');
const inlineConstants = require('./scripts/inlineConstants');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('woff2');

// A module runs when something of it is first used, and not with all others at the app's start.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

// Browsers need only this of app.json, whose import would be among the first scripts as a whole.
process.env.EXPO_PUBLIC_TOVI_VERSION = require('./app.json').expo.version;

/** The settings of a build, which its code has in place. */
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));

// What was built earlier is of use as long as settings, constants and index files are as they were.
config.cacheVersion = JSON.stringify([settings, directImports.origins, inlineConstants.values]);

module.exports = config;
