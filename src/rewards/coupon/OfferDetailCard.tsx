/*
 * Tells a coupon's expiry date and offers up to two pressable lines beneath it. The component
 * keeps no state: the caller decides whether the offer line appears and what either press opens.
 * The steps line is there in both cases.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import type { RewardItem } from '@/model/records/rewards';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { card } from '../parts/card';

interface LineProps {
  icon: ReactElement;
  label: string;
  onPress: () => void;
}

/**
 * The border is on top of the line itself, so the expiry row above stays without one, and leaving
 * out the offer line takes its divider away too.
 */
const SheetLine = ({ icon, label, onPress }: LineProps) => (
  <WTouchable onPress={onPress} style={[styles.line, styles.separated]}>
    {icon}
    <WText type="label" style={styles.label}>
      {label}
    </WText>
    {Images.RewardDownArrowIcon}
  </WTouchable>
);

interface OfferDetailCardProps {
  /**
   * Partial, so expiresOn may be missing; the row then shows its label with nothing after it.
   */
  productDetails: Partial<RewardItem>;
  showOfferDetails: boolean;
  onOfferPress: () => void;
  onStepsPress: () => void;
}

/** Until when a coupon is valid, and the ways to its small print. */
export const OfferDetailCard = (props: OfferDetailCardProps) => (
  <WView style={[card, styles.card]}>
    <WRow dial={4} style={styles.line}>
      {Images.RewardCalendarIcon}
      <WText type="name">Expires on: {props.productDetails.expiresOn}</WText>
    </WRow>
    {props.showOfferDetails && (
      <SheetLine
        icon={Images.RewardInfoBlackBigIcon}
        label="Offer Details"
        onPress={props.onOfferPress}
      />
    )}
    <SheetLine
      icon={Images.RewardStepsIcon}
      label="Steps to avail offer"
      onPress={props.onStepsPress}
    />
  </WView>
);

/**
 * Listed after the shared card style, so the zero replaces a paddingVertical set there; the rows
 * get their height from minHeight instead.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 0 },
  line: { flexDirection: 'row', alignItems: 'center', gap: Utils.scaleSize(10), minHeight: 48 },
  separated: { borderTopWidth: 1, borderColor: Colors.purpleBorder },
  label: { flex: 1 },
});
