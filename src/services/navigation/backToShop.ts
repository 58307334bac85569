import { watchBackButton } from '@/platform/window/backButton';

/** Until the result is called, the phone's back button opens the shop tab's page. */
export const backToShop = (navigation: { popTo: (route: 'Shop') => void }): (() => void) =>
  watchBackButton(() => {
    navigation.popTo('Shop');
    return true;
  });
