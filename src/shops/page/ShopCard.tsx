/*
 * Draws a shop's logo, name, category, town and current offer in one row, with optional controls
 * around them. It holds no state and starts no request itself: the caller decides which controls
 * appear by the props it passes, and each press goes straight to the caller's callback or to the
 * heart.
 */
import { StyleSheet } from 'react-native';

import type { StoreRecord } from '@/model/records/shops';
import { Utils } from '@/services/utils';
import { Colors, Images, textSize } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { WButton, WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { categoryOf, logoOf, townOf } from '../shopFacts';
import { FavouriteHeart } from './FavouriteHeart';

interface ShopCardProps {
  /**
   * The caller decides this; the card does not check who is looking or whose shop it is.
   */
  shop: StoreRecord;
  hasHeart: boolean;
  /** Without it there is no share icon. */
  onShare?: (() => void) | undefined;
  /** Without it there is no way to the products. */
  onViewProducts?: (() => void) | undefined;
}

/** What the shop is, at one glance. */
export function ShopCard({ shop, hasHeart, onShare, onViewProducts }: ShopCardProps) {
  // The name and the offer are cut at two lines so that long texts cannot stretch the card without
  // limit. An offer that is undefined or an empty string both give 'Offer Not Available'.
  return (
    <WRow style={styles.card}>
      <Photo uri={logoOf(shop)} style={styles.logo} />
      <WView flex style={styles.facts}>
        <WRow style={styles.top}>
          <WText type="heading" lines={2} style={styles.name}>
            {shop.storeName}
          </WText>
          {hasHeart && <FavouriteHeart shop={shop} />}
          {onShare && (
            <WTouchable onPress={onShare} accessibilityLabel="Share this page">
              {Images.ShareBlackIcon}
            </WTouchable>
          )}
        </WRow>
        <WText type="label" color={Colors.gray}>
          {categoryOf(shop)}
        </WText>
        <WRow dial={4} style={styles.fact}>
          <WView dial={5} style={styles.icon}>
            {Images.ShopDetailsAddressIcon}
          </WView>
          <WText type="label" style={styles.text}>
            {townOf(shop.storeAddress)}
          </WText>
        </WRow>
        <WRow dial={4} style={styles.fact}>
          <WView dial={5} style={styles.icon}>
            {Images.ShopDetailsOfferIcon}
          </WView>
          <WText type="label" lines={2} style={styles.text}>
            {shop.storeOffer || 'Offer Not Available'}
          </WText>
        </WRow>
        {onViewProducts && (
          <WButton
            label="View Products"
            onPress={onViewProducts}
            color={Colors.primary}
            fontSize={textSize(11)}
            containerStyle={styles.products}
          />
        )}
      </WView>
    </WRow>
  );
}

/**
 * The name takes the width that is left, which keeps the heart and the share icon at the right
 * edge. The texts beside the small icons may shrink, so a long town or offer wraps instead of
 * running out of the row.
 */
const styles = StyleSheet.create({
  card: { gap: Utils.scaleSize(12), padding: Utils.scaleSize(14) },
  logo: {
    width: Utils.scaleSize(100),
    height: Utils.scaleSize(100),
    borderRadius: Utils.scaleSize(10),
  },
  facts: { gap: Utils.scaleSize(4) },
  top: { gap: Utils.scaleSize(12) },
  name: { flex: 1 },
  fact: { gap: Utils.scaleSize(6) },
  icon: { width: Utils.scaleSize(16) },
  text: { flexShrink: 1 },
  products: {
    alignSelf: 'flex-start',
    marginTop: Utils.scaleSize(4),
    paddingHorizontal: Utils.scaleSize(14),
    paddingVertical: Utils.scaleSize(6),
    borderWidth: 1,
    borderColor: Colors.primary,
    borderRadius: Utils.scaleSize(16),
  },
});
