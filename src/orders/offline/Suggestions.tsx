/*
 * Lists saved addresses in a box that floats over the form, for the seller to choose from instead
 * of typing. The parent finds the addresses, places the box and removes it; choosing and closing
 * are merely reported. Its height is capped at a quarter of the window, 200 for a window of 800,
 * and longer lists scroll inside it. Taps are handled while the keyboard is open, so a row can be
 * chosen without dismissing the keyboard first.
 */
import { ScrollView, StyleSheet } from 'react-native';

import type { SavedAddress } from '@/model/records/locations';
import { windowSize } from '@/platform/window/window';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { addressText, localPhone } from '../rules';

interface SuggestionsProps {
  /**
   * Each needs its own `_id`, which is the key of its row. An empty list still draws the box with
   * its close button, so the parent decides when to render it.
   */
  addresses: readonly SavedAddress[];
  /** Where they begin on the form, over which they lie. */
  top: number;
  onChoose: (address: SavedAddress) => void;
  onClose: () => void;
}

/** The addresses of buyers whose name or number begins to stand in the form. */
export const Suggestions = ({ addresses, top, onChoose, onClose }: SuggestionsProps) => (
  <WView style={[styles.box, { top, maxHeight: windowSize().height / 4 }]}>
    <WTouchable onPress={onClose} accessibilityLabel="Close suggestions" style={styles.close}>
      {Images.CloseGrayIcon}
    </WTouchable>
    <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled">
      {addresses.map((address) => (
        <WTouchable key={address._id} onPress={() => onChoose(address)} style={styles.address}>
          <WText type="label">
            {address.contactName}
            {'  |  '}
            {localPhone(address.contactPhone)}
          </WText>
          <WRow style={styles.place}>
            {Images.OfflineOrderAddressSuggestionIcon}
            <WText type="tag" lines={3} style={styles.text}>
              {address.tag || 'ADDRESS'} ~{' '}
              <WText type="note" lines={0}>
                {addressText(address, ' ')}
              </WText>
            </WText>
          </WRow>
        </WTouchable>
      ))}
    </ScrollView>
  </WView>
);

/**
 * Absolute placing keeps the fields below from moving when the box appears, and the zIndex lifts
 * it over its siblings.
 */
const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 1,
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: Utils.scaleSize(8),
    backgroundColor: Colors.white,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.15)',
  },
  close: { alignSelf: 'flex-end', padding: Utils.scaleSize(8) },
  address: {
    gap: Utils.scaleSize(4),
    padding: Utils.scaleSize(10),
    borderTopWidth: 1,
    borderTopColor: Colors.lighterGray,
  },
  place: { gap: Utils.scaleSize(4), alignItems: 'baseline' },
  text: { flex: 1 },
});
