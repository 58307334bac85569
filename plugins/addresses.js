const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

const settings = require('./settings');

/** Links to the operator's pages open the app. */
function withLinks(config) {
  const { protocol, hostname } = new URL(settings.deep_link_base_url);
  if (protocol !== 'https:') return config;
  config.android.intentFilters = [
    {
      action: 'VIEW',
      autoVerify: true,
      data: { scheme: 'https', host: hostname },
      category: ['BROWSABLE', 'DEFAULT'],
    },
  ];
  // A free account can't sign an app that names a domain, and a placeholder's is of no use.
  if (!hostname.endsWith('.example')) config.ios.associatedDomains = [`applinks:${hostname}`];
  return config;
}

const unencrypted = Object.values(settings).filter((value) => /^(http|ws):/.test(value));
const hosts = [...new Set(unencrypted.map((address) => new URL(address).hostname))];

const RELEASE_FILES = {
  'AndroidManifest.xml': `<manifest xmlns:android="http://schemas.android.com/apk/res/android">
  <application android:networkSecurityConfig="@xml/network_security"/>
</manifest>
`,
  'res/xml/network_security.xml': `<network-security-config>
  <domain-config cleartextTrafficPermitted="true">
${hosts.map((host) => `    <domain>${host}</domain>`).join('\n')}
  </domain-config>
</network-security-config>
`,
};

/** Both systems refuse unencrypted connections, except to the hosts that a build names. */
function withUnencryptedHosts(config) {
  if (!hosts.length) return config;
  const allowed = { NSExceptionAllowsInsecureHTTPLoads: true };
  config.ios.infoPlist.NSAppTransportSecurity = {
    NSAllowsLocalNetworking: true,
    NSExceptionDomains: Object.fromEntries(hosts.map((host) => [host, allowed])),
  };
  return withDangerousMod(config, [
    'android',
    (mod) => {
      // Debug builds reach every host, the computer that they are developed on among them.
      const release = join(mod.modRequest.platformProjectRoot, 'app/src/release');
      mkdirSync(join(release, 'res/xml'), { recursive: true });
      for (const [file, content] of Object.entries(RELEASE_FILES)) {
        writeFileSync(join(release, file), content);
      }
      return mod;
    },
  ]);
}

module.exports = (config) => withUnencryptedHosts(withLinks(config));
