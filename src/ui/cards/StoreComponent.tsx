/*
 * Draws a shop as a card with its picture on the left and its facts on the right, the whole row
 * being one button that opens the shop. A favourite heart may lie on top as a second button with a
 * press of its own. The card keeps no state: what it shows comes from the props, and presses are
 * handed back through callbacks. `StoreComponent` decides whether there is a heart, and `Heart`
 * decides which callback a press reaches.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { Photo } from './Photo';

/**
 * `StoreComponent` passes all of these on to `Heart`, which picks the few that it needs. Each
 * callback may be missing, and its press then does nothing.
 */
interface StoreComponentProps {
  /**
   * Without an address the picture's place stays as a light ground, so the facts keep their
   * position.
   */
  source?: string;
  storeName?: string;
  storeCategories?: string;
  /**
   * An empty tagline leaves out its coloured chip, which would otherwise show as a bare patch. The
   * categories and the location have no such check.
   */
  storeTagline?: string;
  storeLocation?: string;
  /**
   * Puts a tick over the top of the picture, announced to screen readers as "Verified".
   */
  verified?: boolean;
  /** Offers the favourite heart. */
  nearby?: boolean;
  /** The shop is the signed-in user's own. */
  isSeller?: boolean;
  /**
   * A missing object or flag counts as not favourite. The heart doesn't flip by itself on a press:
   * the parent has to pass the changed flag.
   */
  storeData?: { isFavorite?: boolean };
  /** The user is a guest. */
  isLoginSkip?: boolean;
  onSellerPress?: () => void;
  /**
   * Called for a signed-in user only; a guest's press goes to `onLoginSkipped` instead.
   */
  onHeartPress?: () => void;
  onLoginSkipped?: () => void;
}

/**
 * Shows a filled or an outlined heart and also reports the state through `selected`, so it isn't
 * told by the icon alone.
 */
function Heart({ storeData, isLoginSkip, onHeartPress, onLoginSkipped }: StoreComponentProps) {
  const isFavorite = !!storeData?.isFavorite;
  // Exactly one of the two is chosen. With `isLoginSkip` set and no `onLoginSkipped`, the press
  // does nothing and doesn't fall back to `onHeartPress`.
  const press = isLoginSkip ? onLoginSkipped : onHeartPress;
  return (
    <WTouchable
      dial={5}
      onPress={() => press?.()}
      accessibilityLabel="Favourite"
      selected={isFavorite}
      style={styles.heart}
    >
      {isFavorite ? Images.FavShopHeartIcon : Images.HeartOutlineIcon}
    </WTouchable>
  );
}

/** A shop in a list. The heart lies over the row, not in it, so that screen readers reach both. */
export function StoreComponent(props: StoreComponentProps) {
  // One flag steers both the heart and the room kept free beside the name. If the two were decided
  // apart, a long name could run under the heart, or space would be lost for nothing.
  const hasHeart = !!props.nearby && !props.isSeller;
  return (
    <WView style={styles.card}>
      <WTouchable onPress={() => props.onSellerPress?.()}>
        <WRow stretch>
          <WView style={styles.picture}>
            <Photo uri={props.source} style={styles.photo} />
            {props.verified && (
              <WView style={styles.tick} accessibilityRole="image" accessibilityLabel="Verified">
                {Images.CheckIcon}
              </WView>
            )}
          </WView>
          <WView style={styles.facts}>
            <WText type="name" style={hasHeart && styles.besideHeart}>
              {props.storeName}
            </WText>
            <WText type="note" lines={0}>
              {props.storeCategories}
            </WText>
            {!!props.storeTagline && (
              <WText type="tag" style={styles.tagline}>
                {props.storeTagline}
              </WText>
            )}
            <WRow dial={4} style={styles.place}>
              {Images.AddressIconNew}
              <WText type="note" lines={0} style={styles.location}>
                {props.storeLocation}
              </WText>
            </WRow>
          </WView>
        </WRow>
      </WTouchable>
      {hasHeart && <Heart {...props} />}
    </WView>
  );
}

/**
 * The columns of 30% and 70% fill the row, with their padding inside those widths. The photo has
 * `flex: 1` so that it grows with the stretched row when the facts need more height, and its
 * minimum keeps it visible beside short facts. The heart is taken out of the flow, so the name
 * must make room for it: 10 from the facts and 26 of its own leave 36 free on the right, before
 * scaling.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    borderRadius: Utils.scaleSize(10),
    backgroundColor: Colors.white,
    boxShadow: '0 1px 6px rgba(51, 51, 51, 0.15)',
  },
  picture: { width: '30%', padding: Utils.scaleSize(8) },
  photo: {
    flex: 1,
    width: '100%',
    minHeight: Utils.scaleSize(76),
    borderRadius: Utils.scaleSize(8),
  },
  tick: { position: 'absolute', top: Utils.scaleSize(2), alignSelf: 'center', zIndex: 1 },
  facts: {
    width: '70%',
    gap: Utils.scaleSize(3),
    paddingVertical: Utils.scaleSize(10),
    paddingRight: Utils.scaleSize(10),
  },
  besideHeart: { paddingRight: Utils.scaleSize(26) },
  heart: { position: 'absolute', top: Utils.scaleSize(10), right: Utils.scaleSize(10) },
  tagline: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    overflow: 'hidden',
    paddingHorizontal: Utils.scaleSize(8),
    paddingVertical: Utils.scaleSize(2),
    borderRadius: Utils.scaleSize(6),
    backgroundColor: '#d2f9ec',
    color: Colors.greenType1,
  },
  place: { gap: Utils.scaleSize(4) },
  location: { flexShrink: 1 },
});
