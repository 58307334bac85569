import { AppConstants } from '@/model/constants';
import { standInOrigin } from '@/platform/network/standIn';

import { chooseEnvironment, standInEnvironment, type Environment } from './environments';

export type { Setting } from './environments';

const overrides = process.env.EXPO_PUBLIC_TOVI_SETTINGS;

const table = standInOrigin
  ? standInEnvironment(standInOrigin)
  : chooseEnvironment(process.env.EXPO_PUBLIC_TOVI_MODE ?? AppConstants.PRODUCTION);

export const EnvironmentConfig: Readonly<Environment> = {
  ...table,
  ...(overrides ? (JSON.parse(overrides) as Partial<Environment>) : {}),
};
