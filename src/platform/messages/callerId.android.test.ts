/*
 * Plays the caller ID service from both sides: its native module, which answers by device events,
 * and its server, which answers by fetch. Each case sets how the dialog ends and what the server
 * replies, then compares the profile or error that the app gets.
 */
import { DeviceEventEmitter, Linking, TurboModuleRegistry } from 'react-native';

import { findCallerId } from './callerId';

const account = { clientId: 'tovi', partnerKey: 'key', requestNonce: '1', privacyUrl: 'https://a' };
const service = { initializeSdk: jest.fn(), requestAuthorizationCode: jest.fn() };
/**
 * The number has no plus sign and the family name is null, so the test sees both put right.
 */
const profile = { phone_number: '919876543210', given_name: 'Meera', family_name: null };
const reply = (body: object, status = 200) => new Response(JSON.stringify(body), { status });

// By default the module is in the build and its app on the phone.
beforeEach(() => {
  jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue(service as never);
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
});

/** What the app learns when the service's dialog ends so, and its server answers so. */
async function callerAfter(event: string, answer: object, ...replies: (Response | Error)[]) {
  // Also forgets the calls of earlier tests, so that the first call read below is this test's own.
  const fetch = jest.spyOn(globalThis, 'fetch').mockReset();
  for (const next of replies) {
    // The replies are used up in order: the first for the token, the second for the profile.
    if (next instanceof Error) fetch.mockRejectedValueOnce(next);
    else fetch.mockResolvedValueOnce(next);
  }
  service.requestAuthorizationCode.mockImplementation(() => {
    // The answer comes in a later turn, as from a real dialog, and reaches the listeners that were
    // added before the request.
    setTimeout(() => DeviceEventEmitter.emit(`TruecallerAndroid${event}`, answer));
  });
  const callerId = await findCallerId(account);
  return callerId?.authenticate();
}

const code = { authorizationCode: 'code', codeVerifier: 'verifier' };

it('exchanges the code of the dialog for the profile', async () => {
  const token = reply({ access_token: 'token' });
  expect(await callerAfter('Success', code, token, reply(profile))).toEqual({
    phoneNumber: '+919876543210',
    firstName: 'Meera',
    lastName: '',
    email: '',
    avatarUrl: '',
  });
  // Keeps the second argument of each fetch, the request; the first is the address.
  const [asked, read] = jest.mocked(fetch).mock.calls.map(([, request]) => request);
  expect(Object.fromEntries(new URLSearchParams(asked?.body as string))).toEqual({
    grant_type: 'authorization_code',
    client_id: 'tovi',
    code: 'code',
    code_verifier: 'verifier',
  });
  expect(read?.headers).toEqual({ Authorization: 'Bearer token' });
});

// Codes 2 and 14 count as a dismissal, and others are passed on in the name of the error. A
// refused token request, here with status 401, ends as a missing profile, while a fetch that
// rejects ends as a network error.
it.each([
  ['Failure', { errorCode: 2 }, [], 'ERROR_TYPE_USER_DENIED'],
  ['Failure', { errorCode: 14 }, [], 'ERROR_TYPE_USER_DENIED'],
  ['Failure', { errorCode: 11 }, [], 'ERROR_11'],
  ['VerificationRequired', { errorCode: 4 }, [], 'ERROR_4'],
  ['Success', code, [new TypeError('Network request failed')], 'ERROR_TYPE_NETWORK'],
  ['Success', code, [reply({}, 401)], 'ERROR_PROFILE_NOT_FOUND'],
])('after %s %j and the replies %j says why', async (event, answer, replies, error) => {
  expect(await callerAfter(event, answer, ...replies)).toEqual({ error });
});

it('is not found in a build without the service, nor on a phone without its app', async () => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  expect(await findCallerId(account)).toBeUndefined();
  // Now the module is missing, so the search ends before it asks for the app.
  jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue(null);
  expect(await findCallerId(account)).toBeUndefined();
});
