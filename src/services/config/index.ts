import { AppConstants } from '@/state/constants';

import { chooseEnvironment, standInEnvironment, type Environment } from './environments';

export type { Environment };

/** "same-origin", or the address of the stand-in servers; unset in a build for the real ones. */
const standIn = process.env.EXPO_PUBLIC_TOVI_SANDBOX;

/** A JSON record of settings that replace those of the chosen table, such as {"base_url": "..."}. */
const overrides = process.env.EXPO_PUBLIC_TOVI_SETTINGS;

const table = standIn
  ? standInEnvironment(standIn === 'same-origin' ? globalThis.location.origin : standIn)
  : chooseEnvironment(process.env.EXPO_PUBLIC_TOVI_MODE ?? AppConstants.PRODUCTION);

export const EnvironmentConfig: Readonly<Environment> = {
  ...table,
  ...(overrides ? (JSON.parse(overrides) as Partial<Environment>) : {}),
};
