import { AppConstants } from '@/model/constants';
import { standInOrigin } from '@/platform/network/standIn';

import { chooseEnvironment, standInEnvironment, type Environment } from './environments';

export type { Setting } from './environments';

const operatorsEnvironment = (): Environment => ({
  ...chooseEnvironment(process.env.EXPO_PUBLIC_TOVI_MODE ?? AppConstants.PRODUCTION),
  ...(JSON.parse(process.env.EXPO_PUBLIC_TOVI_SETTINGS || '{}') as Partial<Environment>),
});

export const EnvironmentConfig: Readonly<Environment> = standInOrigin
  ? standInEnvironment(standInOrigin)
  : operatorsEnvironment();
