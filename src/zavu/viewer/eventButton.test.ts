/*
 * Checks the label of the event's button, the address it opens and the profile id in its link. The
 * opener is mocked, so each address can be compared without leaving the app.
 */
import type { ZavuEvent } from '@/model/records/events';
import { openUrl } from '@/platform/outside/openUrl';
import { EnvironmentConfig } from '@/services/config';

import { buttonLabel, openButtonLink, profileBehind } from './eventButton';

// Jest lifts this above the imports, so the code under test gets the mock. It resolves with
// nothing, hence the true expected below is not its own value.
jest.mock('@/platform/outside/openUrl', () => ({
  WHATSAPP: 'whatsapp://send',
  openUrl: jest.fn(() => Promise.resolve()),
}));

const link = 'https://shop.tovi.example';

// Entertainment matches 'Whatsapp' to the letter and needs no link; products and events without a
// type need both name and link.
test.each<[Partial<ZavuEvent>, string | undefined]>([
  [{ serviceType: 'service' }, 'CONTACT ME'],
  [{ serviceType: 'entertainment', buttonName: 'Whatsapp' }, 'WHATSAPP'],
  [{ serviceType: 'entertainment', buttonName: 'whatsapp', buttonLink: '1' }, undefined],
  [{ serviceType: 'product', buttonName: 'whatsapp', buttonLink: '1' }, 'WHATSAPP'],
  [{ serviceType: 'product', buttonName: 'followme', buttonLink: link }, 'FOLLOW ME'],
  [{ buttonName: 'Buy Now', buttonLink: link }, 'BUY NOW'],
  [{ serviceType: 'product', buttonName: 'Buy Now', buttonLink: '' }, undefined],
])('%o has the button %s', (event, label) => expect(buttonLabel(event)).toBe(label));

const GREETING = 'Hello%20Tovi%20Seller%2C%20I%20have%20a%20question';
/**
 * Only the last ten digits are kept, 5100000006, and 91 is put before them, so the code isn't
 * doubled.
 */
const chat = { buttonName: 'Whatsapp', buttonLink: '+91 51000-00006' };

// Only a video adds the greeting, and only entertainment uses the app's own scheme.
test.each<[Partial<ZavuEvent>, string]>([
  [chat, 'https://wa.me/915100000006'],
  [{ ...chat, eventType: 'video' }, `https://wa.me/915100000006?text=${GREETING}`],
  [
    { ...chat, eventType: 'video', serviceType: 'entertainment' },
    `whatsapp://send?text=${GREETING}&phone=915100000006`,
  ],
  [{ buttonName: 'Buy Now', buttonLink: link }, link],
  [{ buttonName: 'Buy Now', buttonLink: ' shop.tovi.example/silks' }, `${link}/silks`],
])('%o opens %s', async (event, address) => {
  await expect(openButtonLink(event)).resolves.toBe(true);
  expect(openUrl).toHaveBeenLastCalledWith(address);
});

test('a link that is no web address opens nothing', async () => {
  const event = { buttonName: 'Buy Now', buttonLink: 'javascript:alert(1)' };
  await expect(openButtonLink(event)).resolves.toBe(false);
});

test('a profile opens inside the app', () => {
  const own = `${EnvironmentConfig.deep_link_base_url}/users/?id=tara`;
  // Splitting a link without the profile prefix gives a single piece, so there is no second one to
  // return.
  expect([own, link].map((buttonLink) => profileBehind({ buttonLink }))).toEqual([
    'tara',
    undefined,
  ]);
});
