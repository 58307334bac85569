/*
 * Serves the web shop: the start page is rendered from the town's present state at each request,
 * and styles, scripts and fonts come from folders.
 */
import express, { Router } from 'express';

import { matchingShops } from '../api/shops/shops';
import type { Town } from '../town';
import { homePage } from './homePage';

const FONTS = 'node_modules/@expo-google-fonts/nunito-sans';

/** The operator's web shop, which buyers find behind the SHOP tab. */
export function webShop(town: Town): Router {
  const site = Router();

  site.get('/', ({ query }, response) => {
    const filter = query as { category?: string; search?: string };
    const categories = town.categories['Physical Products'];
    response.send(homePage({ shops: matchingShops(town, filter), categories, ...filter }));
  });

  // These folders are relative to the working directory, so the servers must start at the
  // project's root.
  return site.use(express.static('sandbox/webShop/site')).use('/fonts', express.static(FONTS));
}
