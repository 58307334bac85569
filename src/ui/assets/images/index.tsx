import type { ReactElement } from 'react';

import { Artwork } from './Artwork';
import { bitmaps } from './bitmaps';
import type { Drawing } from './drawing';
import { accounts } from './sets/accounts';
import { alerts } from './sets/alerts';
import { icons } from './sets/icons';
import { kit } from './sets/kit';
import { orders } from './sets/orders';
import { pickup } from './sets/pickup';
import { rewards } from './sets/rewards';
import { seller } from './sets/seller';
import { shell } from './sets/shell';
import { shops } from './sets/shops';
import { support } from './sets/support';
import { videos } from './sets/videos';

/** A start shows few pictures, so a set is made once a picture of it, or of one behind it, is looked for. */
const sets = [
  () => icons,
  () => kit,
  () => shell,
  () => accounts,
  () => shops,
  () => alerts,
  () => orders,
  () => videos,
  () => pickup,
  () => support,
  () => rewards,
  () => seller,
] as const;

type NamesOf<Set> = Set extends unknown ? keyof Set : never;
type DrawnName = NamesOf<ReturnType<(typeof sets)[number]>>;

type AllImages = Readonly<Record<DrawnName, ReactElement>> & typeof bitmaps;

function draw(name: string) {
  for (const set of sets) {
    const drawing = (set() as Record<string, Drawing>)[name];
    if (drawing) return <Artwork key={name} drawing={drawing} />;
  }
  return undefined;
}

/** Drawings are elements to place as they are; bitmaps are sources for an image view. */
export const Images = new Proxy({ ...bitmaps } as AllImages & Record<string, unknown>, {
  get: (known, name: string) => (known[name] ??= draw(name)),
}) as AllImages;

/** With those that nobody has asked for yet. */
export function allImages() {
  sets.forEach((set) => Object.keys(set()).forEach((name) => Images[name as DrawnName]));
  return Object.entries(Images);
}
