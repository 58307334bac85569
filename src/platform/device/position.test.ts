import { getLastKnownPositionAsync } from 'expo-location';

import { getPosition } from './position';

jest.mock('../network/standIn', () => ({ standInOrigin: 'https://stand-in.example' }));
jest.mock('expo-location', () => ({
  Accuracy: {},
  getLastKnownPositionAsync: jest.fn(),
  requestForegroundPermissionsAsync: async () => ({ granted: true }),
}));

const MIDDLE = { latitude: 28.4232, longitude: 76.8493 };

// The limit is 25 km: Delhi lies about 41 km from the middle and is moved, the street about 3.6 km
// and stays.
test.each([
  ['Berlin', [52.52, 13.4], MIDDLE],
  ['New York', [40.71, -74.01], MIDDLE],
  ['Delhi', [28.61, 77.21], MIDDLE],
  ['a street of the town', [28.3932, 76.8643], undefined],
])('a device in %s can try the stand-in town', async (_, [latitude, longitude], expected) => {
  globalThis.fetch = async () => Response.json(MIDDLE);
  const coords = { latitude, longitude };
  jest.mocked(getLastKnownPositionAsync).mockResolvedValue({ coords } as never);
  expect(await getPosition(1000)).toEqual(expected ?? coords);
});
