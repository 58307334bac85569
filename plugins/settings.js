const { require: load } = require('tsx/cjs/api');

/** The settings that the app is built with, its own and those from the environment. */
module.exports = load('../src/services/config', __filename).EnvironmentConfig;
