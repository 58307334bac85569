/*
 * Checks how a build's mode and settings become the app's configuration, and which of them are
 * refused before a build. The configuration reads the environment while its module loads, so those
 * tests change `process.env` first and then load a new copy. `checkSettings` gets its environment
 * as an argument and needs none of that.
 */
import { checkSettings } from './checkSettings';
import { chooseEnvironment } from './environments';

it.each([
  ['production', 'P', 'rzp_live_'],
  ['pre_production', 'PR', 'rzp_live_'],
  ['beta', 'D', 'rzp_live_'],
  ['alpha', 'D', 'rzp_test_'],
  ['nightly', 'D', 'rzp_test_'],
])('a build in mode %s has code %s and a key of kind %s', (mode, code, key) => {
  const { environment, razor_pay_key } = chooseEnvironment(mode);
  // Compares only the beginning of the key, as long as the expected text.
  expect([environment, razor_pay_key.slice(0, key.length)]).toEqual([code, key]);
});

it.each([
  [{ base_url: 'https://shops.example/api' }, 0],
  [{ mode: 'alpha' }, 1],
])('a build can replace settings such as %j, and debugs in alpha mode only', (settings, lines) => {
  jest.replaceProperty(process, 'env', {
    ...process.env,
    EXPO_PUBLIC_TOVI_SETTINGS: JSON.stringify(settings),
  });
  const print = jest.spyOn(console, 'log').mockReturnValue();
  // Gives `require` an empty module cache; an import at the top would have read the environment
  // before the test changed it.
  jest.isolateModules(() => {
    const { EnvironmentConfig } = require('.') as typeof import('.');
    const { log } = require('../utils/log') as typeof import('../utils/log');
    log('Started', 1);
    // Settings replace single fields and don't choose another table: with `mode` set to alpha,
    // `environment` is still P, yet the log prints its line.
    expect(EnvironmentConfig).toMatchObject({ environment: 'P', ...settings });
  });
  expect(print).toHaveBeenCalledTimes(lines);
  // Also puts `process.env` back.
  jest.restoreAllMocks();
});

it('a build for the stand-in servers leaves out the settings for the real ones', () => {
  jest.replaceProperty(process, 'env', {
    ...process.env,
    EXPO_PUBLIC_TOVI_SANDBOX: 'http://192.168.1.5:8090',
    EXPO_PUBLIC_TOVI_SETTINGS: '{"base_url": "https://api.shops.in/api/v1"}',
  });
  jest.isolateModules(() => {
    const { EnvironmentConfig } = require('.') as typeof import('.');
    // The address comes from the sandbox with `/api/v1` added, and the `base_url` among the
    // settings has no effect.
    expect(EnvironmentConfig.base_url).toBe('http://192.168.1.5:8090/api/v1');
  });
  jest.restoreAllMocks();
});

it.each([
  ['Production', '', 'There is no mode "Production"'],
  ['beta', '{"mode": "Alpha"}', 'There is no mode "Alpha"'],
  ['beta', '{"baseUrl": "https://api.shops.in"}', 'There is no setting "baseUrl"'],
  ['beta', '{"invite_code": 1000}', '"invite_code" must be a text'],
  ['beta', '{"deep_link_base_url": "go.shops.in"}', 'must begin with https://'],
  ['beta', "{'base_url': 'https://api.shops.in'}", 'EXPO_PUBLIC_TOVI_SETTINGS is not JSON'],
  ['beta', 'null', 'EXPO_PUBLIC_TOVI_SETTINGS must be {"name": "value", …}, not null.'],
  ['beta', '["https://api.shops.in"]', 'EXPO_PUBLIC_TOVI_SETTINGS must be'],
])('refuses a build in mode %s with the settings %s', (mode, settings, fault) => {
  const env = { EXPO_PUBLIC_TOVI_MODE: mode, EXPO_PUBLIC_TOVI_SETTINGS: settings };
  // A text given to `toThrow` need only be part of the message, so the rows can quote its
  // beginning.
  expect(() => checkSettings(env)).toThrow(fault);
});

it('names the settings that are still placeholders', () => {
  const left = checkSettings({
    EXPO_PUBLIC_TOVI_SETTINGS: '{"base_url": "https://api.shops.in/api/v1"}',
  });
  // Other names may be in the list as well.
  expect(left).toEqual(
    expect.arrayContaining([
      'base_url_v2',
      'company_office',
      'mapApiKey',
      'play_store_url',
      'websocket_url',
    ]),
  );
  // `base_url` is absent because the setting replaced it; the values of the other two don't match
  // the pattern.
  for (const name of ['base_url', 'geocoder_url', 'mode']) {
    expect(left).not.toContain(name);
  }
});
