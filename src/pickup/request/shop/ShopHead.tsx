/*
 * Shows a shop's logo, name, offer, category and town in one row, with room at the end for
 * whatever the caller passes as children.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { StoreRecord } from '@/model/records/shops';
import { Utils } from '@/services/utils';
import { categoryOf, logoOf, townOf } from '@/shops/shopFacts';
import { Colors } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { WRow, WText, WView } from '@/ui/widgets';

interface ShopHeadProps {
  shop: StoreRecord;
  /** Stands beside the texts. */
  children?: ReactNode;
}

/** The shop that the parcel comes from. */
export function ShopHead({ shop, children }: ShopHeadProps) {
  // The double negation matters for an empty offer: a bare empty string would be rendered outside
  // a text element, which React Native does not allow, whereas false renders nothing. The facts
  // take the width that the logo and the children leave.
  return (
    <WRow dial={4} style={styles.card}>
      <Photo uri={logoOf(shop)} style={styles.logo} />
      <WView flex style={styles.facts}>
        <WText type="heading" lines={2}>
          {shop.storeName}
        </WText>
        {!!shop.storeOffer && (
          <WText type="tag" lines={2} color={Colors.greenType1}>
            {shop.storeOffer}
          </WText>
        )}
        <WText type="note">{categoryOf(shop)}</WText>
        <WText type="note">{townOf(shop.storeAddress)}</WText>
      </WView>
      {children}
    </WRow>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: Utils.scaleSize(12),
    padding: Utils.scaleSize(12),
    borderRadius: 12,
    backgroundColor: Colors.lightPurple,
  },
  logo: { width: 64, height: 64, borderRadius: 10 },
  facts: { gap: Utils.scaleSize(2) },
});
