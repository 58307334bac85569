import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';

import { AppConstants } from '@/model/constants';

import { BUILD_MODES, chooseEnvironment } from './environments';

/** What the tables have in place of values that only the operator knows. */
const PLACEHOLDER = /example|192\.0\.2\.|0{8}/i;

/** Errors of this name end a build with their message alone. */
class ConfigError extends Error {
  override name = 'ConfigError';
}

function parse(text: string): Record<string, unknown> {
  let settings: unknown;
  try {
    settings = JSON.parse(text);
  } catch (error) {
    throw new ConfigError(`EXPO_PUBLIC_TOVI_SETTINGS is not JSON: ${(error as Error).message}`);
  }
  if (isPlainObject(settings)) return settings;
  throw new ConfigError(`EXPO_PUBLIC_TOVI_SETTINGS must be {"name": "value", …}, not ${text}.`);
}

function faultOf([name, value]: [string, unknown]): string | undefined {
  if (!(name in chooseEnvironment(AppConstants.PRODUCTION))) {
    return `There is no setting "${name}": see src/services/config/environments.ts.`;
  }
  if (typeof value !== 'string') return `"${name}" must be a text.`;
  if (name === 'mode' && !BUILD_MODES.includes(value)) {
    return `There is no mode "${value}", only ${BUILD_MODES.join(', ')}.`;
  }
  if (name === 'deep_link_base_url' && !/^https?:\/\/./.test(value)) {
    return `"${name}" must begin with https://.`;
  }
  return undefined;
}

/**
 * Refuses settings that a build would ignore or misread, and returns the names of those that are
 * still placeholders. Builds call it, the app doesn't.
 */
export function checkSettings({
  EXPO_PUBLIC_TOVI_MODE: mode = AppConstants.PRODUCTION,
  EXPO_PUBLIC_TOVI_SETTINGS: text,
}: Partial<NodeJS.ProcessEnv>): string[] {
  const settings = parse(text || '{}');
  const faults = [['mode', mode] as [string, unknown], ...Object.entries(settings)]
    .map(faultOf)
    .filter(Boolean);
  if (faults.length) throw new ConfigError(faults.join('\n'));

  return Object.entries({ ...chooseEnvironment(mode), ...settings })
    .filter(([, value]) => PLACEHOLDER.test(value))
    .map(([name]) => name);
}
