import { Linking, TurboModuleRegistry, type TurboModule } from 'react-native';

import type { CallerId, findCallerId as absent } from './callerId';

export type { Caller, CallerId } from './callerId';

/** Found in builds that include the service's module, on phones that have its app. */
export const findCallerId: typeof absent = async (account) => {
  const service = TurboModuleRegistry.get<CallerId & TurboModule>('TruecallerAuthModule');
  if (!service) return undefined;
  const query = new URLSearchParams({
    type: 'btmsheet',
    partnerName: 'Tovi Riri',
    lang: 'en',
    ...account,
  });
  const isInstalled = await Linking.canOpenURL(`truecallersdk://truesdk/web_verify?${query}`);
  return isInstalled ? service : undefined;
};
