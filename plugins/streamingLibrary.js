const { withPodfile } = require('expo/config-plugins');

const replacing = require('./replacing');

const AFTER_INSTALL = '  post_install do |installer|\n';
const UNOPTIMIZED = `    installer.pods_project.targets.each do |target|
      next unless target.name == 'HaishinKit'
      target.build_configurations.each do |configuration|
        configuration.build_settings['SWIFT_OPTIMIZATION_LEVEL'] = '-Onone'
      end
    end
`;

/** The compiler of Xcode 26 crashes when it optimizes what broadcasts to a streaming server. */
module.exports = (config) =>
  withPodfile(config, replacing(AFTER_INSTALL, AFTER_INSTALL + UNOPTIMIZED));
