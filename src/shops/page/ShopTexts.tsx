/*
 * Two titled sections of a shop's page, the address and the description, which share one set of
 * spacings and keep no state of their own.
 */
import { StyleSheet } from 'react-native';

import type { StoreRecord } from '@/model/records/shops';
import { Utils } from '@/services/utils';
import { Images } from '@/ui/assets';
import { WRow, WText, WView } from '@/ui/widgets';

import { FoldedText } from '../FoldedText';
import { shopAddressOf } from '../shopFacts';
import { SectionBar } from './SectionBar';

/**
 * Zero lines means no limit in React Native, so a long address is shown whole.
 */
export const ShopAddress = ({ shop }: { shop: StoreRecord }) => (
  <>
    <SectionBar title="ADDRESS" />
    <WRow style={styles.section}>
      <WView style={styles.icon}>{Images.ShopDetailsAddressIcon}</WView>
      <WText type="label" lines={0} style={styles.text}>
        {shopAddressOf(shop)}
      </WText>
    </WRow>
  </>
);

/**
 * A missing description and an empty one both fall back to the same notice, so the section is
 * never blank.
 */
export const ShopDescription = ({ shop }: { shop: StoreRecord }) => (
  <>
    <SectionBar title="ABOUT" />
    <WView style={styles.section}>
      <FoldedText
        text={shop.description || 'No Description Available'}
        more="...more"
        less="...less"
        type="label"
      />
    </WView>
  </>
);

const styles = StyleSheet.create({
  section: { gap: Utils.scaleSize(8), padding: Utils.scaleSize(14) },
  icon: { width: Utils.scaleSize(12) },
  text: { flexShrink: 1 },
});
