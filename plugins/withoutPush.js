const { withEntitlementsPlist } = require('expo/config-plugins');

/** A free account can't sign an app that asks for push messages. */
module.exports = (config) =>
  withEntitlementsPlist(config, (mod) => {
    delete mod.modResults['aps-environment'];
    return mod;
  });
