const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

const replacing = require('./replacing');

/** What index.ts registers the app's root component as. */
const NAME = 'Tovi';

const FACTORY = '  var reactNativeFactory: RCTReactNativeFactory?\n';
const NAMED_FACTORY = `${FACTORY}  let reactNativeFactoryModuleName = "${NAME}"\n`;
const ACTIVITY = 'getMainComponentName(): String = "main"';

/** The generated projects start a component named "main". */
module.exports = (config) =>
  withMainActivity(
    withAppDelegate(config, replacing(FACTORY, NAMED_FACTORY)),
    replacing(ACTIVITY, ACTIVITY.replace('main', NAME)),
  );
