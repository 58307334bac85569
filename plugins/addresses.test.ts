/*
 * Checks what the addresses plugin writes into an Expo config for given settings. The plugin reads
 * its settings while it loads, so each case mocks them first and then loads a fresh copy of it.
 */
import type { ExpoConfig } from 'expo/config';

const withAddresses = (settings: object) => {
  jest.doMock('./settings', () => settings);
  let config = { name: 'Tovi', slug: 'tovi', android: {}, ios: { infoPlist: {} } } as ExpoConfig;
  jest.isolateModules(() => {
    config = (require('./addresses') as (config: ExpoConfig) => ExpoConfig)(config);
  });
  return config;
};

// A plain http address gives neither a link filter nor a domain, so both expected values are
// undefined.
it.each([
  ['https://go.shops.in', 'go.shops.in', ['applinks:go.shops.in']],
  ['https://link.tovi.example', 'link.tovi.example', undefined],
  ['http://192.168.1.5:8090', undefined, undefined],
])('links to %s open the app on Android for %s, on iOS for %s', (address, host, domains) => {
  const { android, ios } = withAddresses({ deep_link_base_url: address });
  expect(android?.intentFilters?.[0]?.data).toEqual(host && { scheme: 'https', host });
  expect(ios?.associatedDomains).toEqual(domains);
});

it('names the hosts that are reached without encryption, and no others', () => {
  const { ios } = withAddresses({
    deep_link_base_url: 'https://go.shops.in',
    base_url: 'http://preview.shops.in/api',
    socket_url: 'http://preview.shops.in',
    websocket_url: 'ws://192.0.2.10:7779',
  });
  // Two addresses share preview.shops.in, which is listed once; the https host is left out, and
  // port 7779 is dropped.
  const { NSExceptionDomains } = ios?.infoPlist?.NSAppTransportSecurity as Record<string, object>;
  expect(Object.keys(NSExceptionDomains ?? {})).toEqual(['preview.shops.in', '192.0.2.10']);
});
