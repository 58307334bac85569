/*
 * Draws a status line and, below it, a button with the shop's number. Both take their look from
 * one takesCalls result, so the dot, text, icon and colours agree. Pressing runs the caller's
 * onPress; no call is placed here.
 */
import { StyleSheet } from 'react-native';

import type { StoreRecord } from '@/model/records/shops';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { circle, WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { takesCalls } from '../shopFacts';

interface CallButtonProps {
  shop: StoreRecord;
  disabled: boolean;
  onPress: () => void;
}

/** Tells whether somebody takes calls now, and starts one. */
export function CallButton({ shop, disabled, onPress }: CallButtonProps) {
  // This changes the look only. A shop that isn't taking calls can still be pressed, because
  // disabled alone blocks the button.
  const isOpen = takesCalls(shop);
  // Keeps the last ten characters, so a stored prefix isn't shown twice: '+910123456789' becomes
  // '+91 0123456789'. Without a mobile, just the prefix is left.
  const number = `+91 ${(shop.mobile ?? '').slice(-10)}`;
  return (
    <>
      <WRow dial={4} style={styles.status}>
        <WView style={[styles.dot, isOpen && styles.openDot]} />
        <WText type="label" style={[styles.statusText, isOpen && styles.openText]}>
          {isOpen ? 'Taking calls now' : 'Not taking calls right now'}
        </WText>
      </WRow>
      <WTouchable
        dial={5}
        onPress={onPress}
        disabled={disabled}
        accessibilityLabel={`Call ${number}`}
        style={[styles.button, isOpen && styles.openButton, disabled && styles.disabled]}
      >
        {isOpen ? Images.PhoneCallWhiteLargeIcon : Images.CallCircleNew}
        <WText type="title" style={[styles.number, isOpen && styles.openNumber]}>
          {number}
        </WText>
      </WTouchable>
    </>
  );
}

/**
 * Shared by the height and the radius, as half the height gives the button fully round ends.
 */
const HEIGHT = Utils.scaleSize(48);
const styles = StyleSheet.create({
  status: { gap: Utils.scaleSize(6), marginBottom: Utils.scaleSize(8) },
  dot: { ...circle(8), backgroundColor: Colors.tagLightGray },
  openDot: { backgroundColor: Colors.greenType1 },
  statusText: { color: Colors.gray },
  openText: { color: Colors.greenType1 },
  button: {
    flexDirection: 'row',
    gap: Utils.scaleSize(10),
    height: HEIGHT,
    marginBottom: Utils.scaleSize(4),
    borderWidth: 1,
    borderColor: Colors.primary,
    borderRadius: HEIGHT / 2,
  },
  openButton: { borderColor: Colors.greenType1, backgroundColor: Colors.greenType1 },
  disabled: { opacity: 0.5 },
  number: { color: Colors.primary },
  openNumber: { color: Colors.white },
});
