const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

/** What index.ts registers the app's root component as. */
const NAME = 'Tovi';

const renaming = (generated) => (config) => {
  const { modResults } = config;
  if (!modResults.contents.includes(generated)) throw new Error(`Not found: ${generated}`);
  modResults.contents = modResults.contents.replace(generated, generated.replace('main', NAME));
  return config;
};

/** The generated projects start a component named "main". */
module.exports = (config) =>
  withMainActivity(
    withAppDelegate(config, renaming('withModuleName: "main"')),
    renaming('getMainComponentName(): String = "main"'),
  );
