/*
 * Draws one favourite shop as a card, with its picture rising above a bordered box that holds its
 * names, city and offer. It keeps no state and decides nothing: a tap on the card or on the cross
 * hands the shop to the parent, which opens or removes it. The picture and the cross are
 * positioned absolutely, so the box has to leave room for the picture through its own margin and
 * padding.
 */
import { StyleSheet } from 'react-native';

import type { StoreRecord } from '@/model/records/shops';
import { Utils } from '@/services/utils';
import { Colors, Images, textSize } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { circle, WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { logoOf } from '../shopFacts';

interface FavouriteSellerComponentProps {
  shop: StoreRecord;
  onSellerPress: (shop: StoreRecord) => void;
  /** Takes the shop out of the favourites. */
  onHeartPress: (shop: StoreRecord) => void;
}

/** A favourite shop: its picture stands out of a white box with its name. */
export const FavouriteSellerComponent = (props: FavouriteSellerComponentProps) => {
  const { shop, onSellerPress, onHeartPress } = props;
  // The cross is a sibling of the large touchable and not its child, so pressing it does not open
  // the shop as well. It comes last, which puts it on top of the picture. For a shop without a
  // name, its accessibility label reads "Remove the shop".
  return (
    <WView style={styles.card}>
      <WTouchable onPress={() => onSellerPress(shop)} accessibilityLabel={shop.storeName}>
        <WView style={styles.box}>
          <WText
            type="label"
            fontSize={textSize(12)}
            color={Colors.primary}
            style={styles.nickName}
          >
            {shop.nickName}
          </WText>
          <WText type="title" fontSize={textSize(14)} color={Colors.primary} style={styles.name}>
            {shop.storeName}
          </WText>
          <WRow dial={4} style={styles.place}>
            {Images.AddressIconNew}
            <WText type="tag" fontSize={textSize(10)} style={styles.city}>
              {shop.storeAddress?.city}
            </WText>
          </WRow>
          <WText type="name" fontSize={textSize(8)}>
            {shop.storeOffer}
          </WText>
        </WView>
        <Photo uri={logoOf(shop)} style={styles.picture} />
      </WTouchable>
      <WTouchable
        removes
        dial={5}
        onPress={() => onHeartPress(shop)}
        accessibilityLabel={`Remove ${shop.storeName ?? 'the shop'}`}
        style={styles.remove}
      >
        {Images.CrossFavIcon}
      </WTouchable>
    </WView>
  );
};

/**
 * Shared by the box and the picture, so that their outlines match where they meet.
 */
const BORDER = '#B4B4B4';
/**
 * Before scaling, the box starts at 50 and the picture reaches from 0 to 110, so it covers the top
 * 60 of the box. The box's top padding of 64 keeps the text just clear of it. Change these numbers
 * together.
 */
const PICTURE_OVER_BOX = 50;

/**
 * Two cards of 48% fill a row but for 4%, which becomes the space between them. The minimum height
 * of the nickname holds its line open when a shop has none, so the store names in a row stay
 * level.
 */
const styles = StyleSheet.create({
  card: { width: '48%', marginTop: Utils.scaleSize(10) },
  box: {
    minHeight: Utils.scaleSize(134),
    marginTop: Utils.scaleSize(PICTURE_OVER_BOX),
    paddingTop: Utils.scaleSize(64),
    paddingBottom: Utils.scaleSize(6),
    paddingHorizontal: Utils.scaleSize(12),
    borderWidth: 1,
    borderColor: BORDER,
    borderRadius: Utils.scaleSize(20),
    backgroundColor: Colors.white,
    boxShadow: '0 2px 6px rgba(51, 51, 51, 0.15)',
  },
  picture: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    width: '80%',
    height: Utils.scaleSize(110),
    borderWidth: 1,
    borderColor: BORDER,
    borderRadius: Utils.scaleSize(20),
    backgroundColor: Colors.white,
  },
  nickName: {
    maxWidth: '70%',
    minHeight: Utils.scaleSize(16),
    textTransform: 'capitalize',
  },
  name: { textTransform: 'capitalize' },
  place: { gap: Utils.scaleSize(4) },
  city: { flexShrink: 1 },
  remove: {
    position: 'absolute',
    top: Utils.scaleSize(3),
    right: Utils.scaleSize(18),
    ...circle(24),
    backgroundColor: Colors.white,
  },
});
