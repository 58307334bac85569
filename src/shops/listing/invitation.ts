/*
 * Writes the invitation text and opens a WhatsApp chat with the shop.
 */
import { openWhatsApp } from '@/services/contact';
import { storePages } from '@/services/links/storePages';

/** Invites a listed shop's owner over WhatsApp. Resolves with whether that could be opened. */
export function inviteShop(name: string, number: string): Promise<boolean> {
  // Joined by line breaks, which puts the install link on a line of its own.
  const text = [
    `Hello ${name}!`,
    "I have added your shop on Tovi Riri, India's no.1 live selling app for shops. I will be placing an order from you and arranging delivery using Tovi service.",
    'All Tovi buyers can also order from you and get FAST DELIVERY using Tovi Delivery service.',
    `To activate your online shop on Tovi, please install the app by clicking here and login with phone number ${number}:`,
    storePages.android,
  ].join('\n');
  // Expects ten digits without a country code, as a number that has one would get it twice.
  return openWhatsApp({ text, phone: `+91${number}` });
}
