const { withAppBuildGradle } = require('expo/config-plugins');

const replacing = require('./replacing');

const DEPENDENCIES = '\ndependencies {\n';
const CONSTRAINTS = `    constraints {
        implementation("androidx.datastore:datastore:1.2.1")
        implementation("androidx.datastore:datastore-core:1.2.1")
        implementation("androidx.datastore:datastore-preferences:1.2.1")
    }
`;

/** Google Play wants native files that are aligned to 16 KB. Firebase brings an older one. */
module.exports = (config) =>
  withAppBuildGradle(config, replacing(DEPENDENCIES, DEPENDENCIES + CONSTRAINTS));
