/*
 * Joins one found shop with the session and draws it as a card. The store tells who is signed in
 * and whether signing in was skipped, from which the card learns if the shop is the user's own and
 * if a guest is looking. Presses travel the other way: the heart dispatches `toggleFavourite` with
 * the whole record, and the card passes that record to `onPress`.
 */
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { StoreListItem } from '@/model/records/shops';
import { signedIn } from '@/state/signedIn';
import { deviceSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { StoreComponent } from '@/ui/cards';

import { askToSignIn } from '@/session/askToSignIn';
import { toggleFavourite } from './SearchActions';
import { categoryOf, logoOf, townOf } from '../shopFacts';

const connector = connect(
  (state: RootState) => ({
    userId: signedIn(state)._id,
    isGuest: deviceSlice.read(state)[AppConstants.DEVICE_IS_LOGIN_SKIPPED],
  }),
  { askToSignIn, toggleFavourite },
);

interface FoundShopProps extends ConnectedProps<typeof connector> {
  shop: StoreListItem;
  onPress: (shop: StoreListItem) => void;
}

/** A shop that was found, with the heart of a favourite unless it is the user's own. */
export const FoundShop = connector(function FoundShop({ shop, ...props }: FoundShopProps) {
  // While nobody is signed in `userId` is undefined, so a shop with an id is not taken for their
  // own.
  return (
    <StoreComponent
      source={logoOf(shop)}
      storeName={shop.name}
      storeCategories={categoryOf(shop)}
      storeTagline={shop.storeOffer}
      storeLocation={townOf(shop)}
      nearby
      isSeller={shop.id === props.userId}
      storeData={shop}
      isLoginSkip={props.isGuest}
      onLoginSkipped={props.askToSignIn}
      onHeartPress={() => void props.toggleFavourite(shop)}
      onSellerPress={() => props.onPress(shop)}
    />
  );
});
