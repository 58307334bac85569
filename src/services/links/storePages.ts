import { EnvironmentConfig } from '../config';

/** Where the app's stores offer it. */
export const storePages = {
  ios: 'https://apps.apple.com/in/search?term=tovi',
  android: EnvironmentConfig.play_store_url,
};
