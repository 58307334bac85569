import type { Page } from '@playwright/test';

import type { Sandbox } from '../../sandbox/server';
import type { Account } from '../../sandbox/town';

/** Writes a record as the app's secure storage does. Runs in the browser. */
async function storeSecretly({ key, text }: { key: string; text: string }) {
  const algorithm = { name: 'AES-GCM', length: 256 };
  const secret = await crypto.subtle.generateKey(algorithm, false, ['encrypt', 'decrypt']);
  await new Promise<void>((resolve, reject) => {
    const opening = indexedDB.open('keyval-store');
    opening.onupgradeneeded = () => opening.result.createObjectStore('keyval');
    opening.onsuccess = () => {
      const writing = opening.result.transaction('keyval', 'readwrite');
      writing.objectStore('keyval').put(secret, 'storage_key');
      writing.oncomplete = () => resolve(opening.result.close());
      writing.onerror = reject;
    };
  });
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const plain = new TextEncoder().encode(text);
  const sealed = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, secret, plain);
  const bytes = String.fromCharCode(...iv, ...new Uint8Array(sealed));
  localStorage.setItem(`encrypted:${key}`, btoa(bytes));
}

/** Makes the browser a device on which the account has signed in before. Call it first. */
export async function signInBefore(
  page: Page,
  { town, origins }: Sandbox,
  account: Account,
): Promise<void> {
  const token = town.newId('token');
  town.sessions.set(token, { account });
  // A page of the same origin on which the app doesn't run.
  await page.goto(`${origins[0]}/metadata.json`);
  const text = JSON.stringify({ ...account, token });
  await page.evaluate(storeSecretly, { key: 'tovi_login_data', text });
  const side = account.storeName ? 'seller' : 'buyer';
  await page.evaluate((type) => localStorage.setItem('screen_type', type), side);
}

/** Makes the browser a device on which somebody chose to look around without an account. */
export async function skipSignInBefore(page: Page): Promise<void> {
  await page.goto('/metadata.json');
  await page.evaluate(() => {
    localStorage.setItem('tovi_skip_login_data', '{"device_is_login_skipped":true}');
  });
}
