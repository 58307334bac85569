import { chooseEnvironment } from './environments';

it.each([
  ['production', 'P', 'rzp_live_'],
  ['pre_production', 'PR', 'rzp_live_'],
  ['beta', 'D', 'rzp_live_'],
  ['alpha', 'D', 'rzp_test_'],
  ['nightly', 'D', 'rzp_test_'],
])('a build in mode %s has code %s and a key of kind %s', (mode, code, key) => {
  const { environment, razor_pay_key } = chooseEnvironment(mode);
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
  jest.isolateModules(() => {
    const { EnvironmentConfig } = require('.') as typeof import('.');
    const { log } = require('../utils/log') as typeof import('../utils/log');
    log('Started', 1);
    expect(EnvironmentConfig).toMatchObject({ environment: 'P', ...settings });
  });
  expect(print).toHaveBeenCalledTimes(lines);
  jest.restoreAllMocks();
});
