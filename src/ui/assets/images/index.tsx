import type { ReactElement } from 'react';

import { Artwork } from './Artwork';
import { bitmaps } from './bitmaps';
import type { Drawing } from './drawing';
import { accounts } from './sets/accounts';
import { alerts } from './sets/alerts';
import { kit } from './sets/kit';
import { orders } from './sets/orders';
import { pickup } from './sets/pickup';
import { rewards } from './sets/rewards';
import { seller } from './sets/seller';
import { shell } from './sets/shell';
import { shops } from './sets/shops';
import { support } from './sets/support';
import { videos } from './sets/videos';

const drawn = {
  ...shell,
  ...alerts,
  ...kit,
  ...accounts,
  ...shops,
  ...orders,
  ...pickup,
  ...videos,
  ...rewards,
  ...seller,
  ...support,
};

type DrawnImages = Readonly<Record<keyof typeof drawn, ReactElement>>;

const elements = Object.fromEntries(
  Object.entries<Drawing>(drawn).map(([name, drawing]) => [
    name,
    <Artwork key={name} drawing={drawing} />,
  ]),
) as DrawnImages;

/** Drawings are elements to place as they are; bitmaps are sources for an image view. */
export const Images = { ...elements, ...bitmaps };
