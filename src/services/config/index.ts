import { AppConstants } from '@/state/constants';

import { chooseEnvironment, standInEnvironment, type Environment } from './environments';

export type { Environment };

const standIn = process.env.EXPO_PUBLIC_TOVI_SANDBOX;
const overrides = process.env.EXPO_PUBLIC_TOVI_SETTINGS;

const table = standIn
  ? standInEnvironment(standIn === 'same-origin' ? globalThis.location.origin : standIn)
  : chooseEnvironment(process.env.EXPO_PUBLIC_TOVI_MODE ?? AppConstants.PRODUCTION);

export const EnvironmentConfig: Readonly<Environment> = {
  ...table,
  ...(overrides ? (JSON.parse(overrides) as Partial<Environment>) : {}),
};
