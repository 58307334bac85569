const { withProjectBuildGradle } = require('expo/config-plugins');

const REPOSITORIES = 'allprojects {\n  repositories {\n';
const OWN = `    exclusiveContent {
      forRepository { mavenCentral() }
      filter { includeGroup 'org.jitsi' }
    }
`;

/** It takes the latest build of its binary, for which Gradle would ask every repository. */
module.exports = (config) =>
  withProjectBuildGradle(config, (mod) => {
    const { modResults } = mod;
    if (!modResults.contents.includes(OWN)) {
      modResults.contents = modResults.contents.replace(REPOSITORIES, REPOSITORIES + OWN);
    }
    return mod;
  });
