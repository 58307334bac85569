/*
 * Runs the link helpers against a spy in place of `Linking.openURL`, so no app opens and the link
 * can be read as it would be handed over. Each test checks the true or false that the helpers
 * answer with, and the first two also what reached the spy.
 */
import { Linking } from 'react-native';

import { dial, openAddress, openAppLink, payByUpi, writeMail, writeWhatsApp } from './links';

const openUrl = jest.spyOn(Linking, 'openURL');

beforeEach(() => openUrl.mockReset().mockResolvedValue(true));

it.each([
  [() => dial('+91 98765-43210'), 'telprompt:+919876543210'],
  [() => writeMail('help@tovi.example?bcc=x'), 'mailto:help@tovi.example%3Fbcc%3Dx'],
  [() => payByUpi('shop@bank&am=1'), 'upi://pay?pa=shop@bank%26am%3D1'],
  [
    () => writeWhatsApp({ text: 'Salt & Co, 50%?', phone: '+919876543210' }),
    'whatsapp://send?text=Salt%20%26%20Co%2C%2050%25%3F&phone=%2B919876543210',
  ],
  [() => openAddress('https://tovi.example/a?b=c#d'), 'https://tovi.example/a?b=c#d'],
])('hands over a link in which no value can add to another: %#', async (open, link) => {
  expect(await open()).toBe(true);
  expect(openUrl).toHaveBeenCalledWith(link);
});

it('refuses other kinds of address', async () => {
  // Each opener has its own list, so `tel:` fails as an address and https fails as an app link.
  // `dial('')` has no digits left and stops before a link is built.
  const refused = [
    openAddress('javascript:alert(1)'),
    openAddress('file:///data'),
    openAddress('tel:123'),
    openAppLink('intent://x#Intent;end'),
    openAppLink('https://tovi.example'),
    dial(''),
  ];
  expect(await Promise.all(refused)).toEqual(refused.map(() => false));
  expect(openUrl).not.toHaveBeenCalled();
});

it('tells when no app takes the link', async () => {
  openUrl.mockRejectedValue(new Error('No activity'));
  expect(await payByUpi('shop@bank')).toBe(false);
});
