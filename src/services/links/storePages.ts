/** Where the app's stores offer it. */
export const storePages = {
  ios: 'https://apps.apple.com/in/search?term=tovi',
  android: 'https://play.google.com/store/apps/details?id=example.tovi.app',
};
