/*
 * Gets a person's phone number and name from the caller ID app on an Android phone. The search
 * first makes sure that both the native module and the app are there, and hands out a function
 * that opens the dialog. The dialog's answer arrives as a device event; its code is exchanged for
 * a token at the server, and the token for the profile. A dialog that ends without a code, and
 * failures at the server, come back as an `error` value instead of a rejection.
 */
import { DeviceEventEmitter, Linking, TurboModuleRegistry, type TurboModule } from 'react-native';

import { fetchInTime } from '../network/inTime';
import { readJson } from '../network/json';
import { keptAlive } from '../outside/keptAlive';
import type { Caller, findCallerId as absent } from './callerId';

export type { Caller, CallerId } from './callerId';

/** Opens the service's dialog, and tells by an event how it ended. */
interface TruecallerModule extends TurboModule {
  initializeSdk: (look: object) => void;
  requestAuthorizationCode: () => void;
}

/**
 * A success carries the code and its verifier; other endings carry an error code.
 */
interface Answer {
  authorizationCode?: string;
  codeVerifier?: string;
  errorCode?: number;
}

/**
 * The endings of the names of the events, one of which closes a request.
 */
const ANSWERS = ['Success', 'Failure', 'VerificationRequired', 'Error'];

/** What the service calls it when somebody leaves its dialog, or doesn't wait for it. */
const DISMISSED = [2, 14];

const SERVER = 'https://oauth-account-noneu.truecaller.com/v1';

const ask = (service: TruecallerModule) =>
  new Promise<Answer>((resolve) => {
    // They must listen before the dialog is requested, or a quick answer would be lost.
    const listeners = ANSWERS.map((name) =>
      DeviceEventEmitter.addListener(`TruecallerAndroid${name}`, (answer: Answer) => {
        // One answer ends the request, so the listeners for the other endings go too; left in
        // place, they would pile up with each dialog.
        listeners.forEach((listener) => listener.remove());
        resolve(answer);
      }),
    );
    service.initializeSdk({ footerButtonText: 'TRUECALLER_ANDROID_FOOTER_BUTTON_ANOTHER_METHOD' });
    service.requestAuthorizationCode();
  });

/** Resolves with nothing when the server refuses. */
async function read(path: string, request: RequestInit) {
  const reply = await fetchInTime(SERVER + path, request);
  return reply.ok ? readJson<Partial<Record<string, string>>>(reply) : undefined;
}

/**
 * Two requests in a row: the second needs the token from the first. A refusal of either gives
 * undefined, while a failed connection rejects.
 */
async function fetchCaller(clientId: string, { authorizationCode, codeVerifier }: Answer) {
  const token = await read('/token', {
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: new URLSearchParams({
      grant_type: 'authorization_code',
      client_id: clientId,
      code: authorizationCode ?? '',
      code_verifier: codeVerifier ?? '',
    }).toString(),
  });
  if (!token) return undefined;
  return read('/userinfo', { headers: { Authorization: `Bearer ${token.access_token}` } });
}

async function authenticate(service: TruecallerModule, clientId: string): Promise<Caller> {
  const answer = await keptAlive(() => ask(service));
  if (!answer.authorizationCode) {
    // An answer without an error code counts as 0, which isn't a dismissal.
    const isDismissed = DISMISSED.includes(answer.errorCode ?? 0);
    return { error: isDismissed ? 'ERROR_TYPE_USER_DENIED' : `ERROR_${answer.errorCode}` };
  }
  try {
    const caller = await fetchCaller(clientId, answer);
    // Covers a refused token, a refused profile and a profile without a number alike.
    if (!caller?.phone_number) return { error: 'ERROR_PROFILE_NOT_FOUND' };
    // `919876543210` becomes `+919876543210`, and a number that has its plus keeps just the one.
    // Fields that the profile lacks become empty strings, so callers needn't check for null.
    return {
      // Without its sign, a foreign number could pass for an Indian one.
      phoneNumber: caller.phone_number.replace(/^\+?/, '+'),
      email: caller.email ?? '',
      firstName: caller.given_name ?? '',
      lastName: caller.family_name ?? '',
      avatarUrl: caller.picture ?? '',
    };
  } catch {
    return { error: 'ERROR_TYPE_NETWORK' };
  }
}

/** Found in builds that include the service's module, on phones that have its app. */
export const findCallerId: typeof absent = async ({ clientId, ...account }) => {
  // `get` gives null for a module that isn't in the build, where `getEnforcing` would throw.
  const service = TurboModuleRegistry.get<TruecallerModule>('TruecallerModule');
  if (!service) return undefined;
  const query = new URLSearchParams({
    type: 'btmsheet',
    partnerName: 'Tovi Riri',
    lang: 'en',
    ...account,
  });
  // Only asks whether some app would open this address; nothing is shown to the person yet.
  const isInstalled = await Linking.canOpenURL(`truecallersdk://truesdk/web_verify?${query}`);
  return isInstalled ? { authenticate: () => authenticate(service, clientId) } : undefined;
};
