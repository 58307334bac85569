const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

/** What index.ts registers the app's root component as. */
const NAME = 'Tovi';

const FACTORY = /( +)var reactNativeFactory: .+\n/;
const NAMED_FACTORY = `$&$1let reactNativeFactoryModuleName = "${NAME}"\n`;
const ACTIVITY = 'getMainComponentName(): String = "main"';

const renaming = (generated, named) => (config) => {
  const { modResults } = config;
  if (modResults.contents.includes(`"${NAME}"`)) return config;
  const contents = modResults.contents.replace(generated, named);
  if (contents === modResults.contents) throw new Error(`Not found: ${generated}`);
  modResults.contents = contents;
  return config;
};

/** The generated projects start a component named "main". */
module.exports = (config) =>
  withMainActivity(
    withAppDelegate(config, renaming(FACTORY, NAMED_FACTORY)),
    renaming(ACTIVITY, ACTIVITY.replace('main', NAME)),
  );
