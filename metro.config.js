const { getDefaultConfig } = require('expo/metro-config');

const inlineConstants = require('./scripts/inlineConstants');

const config = getDefaultConfig(__dirname);

// A module runs when something of it is first used, and not with all others at the app's start.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

// Kept results hold the values that constants had then.
config.cacheVersion = JSON.stringify(inlineConstants.values);

module.exports = config;
