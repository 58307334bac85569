/*
 * Checks how isConnected reads NetInfo's state: a type of "unknown" counts as connected even
 * though the state itself says false.
 */
import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

import { isConnected } from './network';

it.each([
  ['wifi', true, true],
  ['none', false, false],
  ['unknown', false, true],
])('a connection of type "%s" (%s) counts as %s', async (type, connected, expected) => {
  const state = { type, isConnected: connected } as NetInfoState;
  jest.mocked(NetInfo.fetch).mockResolvedValue(state);
  expect(await isConnected()).toBe(expected);
});
