import { retry } from 'es-toolkit/function/retry';

import file from './shapes.svg';

/** Brings the shapes into the page, where the pictures find them by their names. */
async function load(): Promise<void> {
  const reply = await fetch(file.uri);
  if (!reply.ok) throw new Error(`No shapes: ${reply.status}`);
  const sheet = document.createElement('div');
  sheet.hidden = true;
  sheet.innerHTML = await reply.text();
  document.body.append(sheet);
}

void retry(load, { delay: 2000 });

export const markupOf = (name: string): string => `<use href="#${name}"/>`;
