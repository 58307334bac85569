import { Router } from 'express';

import type { Environment } from '@/services/config/environments';

import type { Town } from '../town';
import { accountsApi } from './accounts';
import { appApi } from './app';
import { dummyPictureApi, uploadsApi } from './files';

type Service = (town: Town) => Router;

/** One service made of the routes of several subsystems. */
const together =
  (...parts: Service[]): Service =>
  (town) =>
    Router().use(parts.map((part) => part(town)));

/** What answers at each of the addresses that the app's configuration names. */
export const services: Partial<Record<keyof Environment, Service>> = {
  base_url: together(accountsApi, appApi, uploadsApi('/products/upload')),
  call_base_url: together(uploadsApi('/upload')),
  dummyImgUrl: dummyPictureApi,
};
