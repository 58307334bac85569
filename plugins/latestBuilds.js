const { withProjectBuildGradle } = require('expo/config-plugins');

const replacing = require('./replacing');

const REPOSITORIES = 'allprojects {\n  repositories {\n';
const OWN = `    exclusiveContent {
      forRepository { mavenCentral() }
      filter {
        includeGroup 'com.facebook.android'
        includeGroup 'com.webengage'
        includeGroup 'org.jitsi'
      }
    }
`;

/** Libraries take the latest builds of their binaries, for which Gradle would ask every repository. */
module.exports = (config) =>
  withProjectBuildGradle(config, replacing(REPOSITORIES, REPOSITORIES + OWN));
