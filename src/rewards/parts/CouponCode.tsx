/*
 * Shows a coupon code in a pill with a button that copies it. One press starts the copy, changes
 * the button's label and reports the click to analytics. The code is also selectable, so it can be
 * taken without the button.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { copyText } from '@/platform/outside/clipboard';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { WRow, WText, WTouchable } from '@/ui/widgets';

const connector = connect(null, { firebaseAnalyticsAction });

/** The code of an unlocked coupon, to take along. */
export const CouponCode = connector(function CouponCode({
  code,
  firebaseAnalyticsAction: logEvent,
}: { code: string } & ConnectedProps<typeof connector>) {
  // Goes to true on the first press and is not set back, so the label stays COPIED until the
  // component is mounted anew.
  const [showCoupon, setShowCoupon] = useState(false);

  const copy = () => {
    // Not awaited: the label changes without waiting for the clipboard.
    void copyText(code);
    setShowCoupon(true);
    logEvent('redeem_coupon_code_show_click', 'rewardStore');
  };

  return (
    <WRow dial={4} spaceBetween style={styles.pill}>
      <WText type="name" lines={0} selectable style={styles.text}>
        CODE: {code}
      </WText>
      <WTouchable onPress={copy} style={styles.copy}>
        <WText type="name" color={Colors.primary}>
          {showCoupon ? 'COPIED' : 'COPY'}
        </WText>
      </WTouchable>
    </WRow>
  );
});

/**
 * The copy button fills the pill between its borders: 44 less 1 above and 1 below is 42.
 */
const styles = StyleSheet.create({
  pill: {
    minHeight: 44,
    paddingLeft: Utils.scaleSize(16),
    borderWidth: 1,
    borderColor: Colors.primary,
    borderRadius: 22,
  },
  text: { flexShrink: 1 },
  copy: { justifyContent: 'center', minHeight: 42, paddingHorizontal: Utils.scaleSize(16) },
});
