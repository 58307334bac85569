/*
 * Shows a chosen place as a title over at most two lines of address, beside a red button that
 * calls onChange. Texts from the props win over those in the search state, and each of the two
 * falls back on its own, so a title from the props can stand over an address from the state. It
 * changes no state itself: whoever renders it decides what a change leads to.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import { searchAddressSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Images } from '@/ui/assets';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { lineStyles } from './lineStyles';

/**
 * Both texts come from the search state, so the line follows a newly found place even when the
 * parent passes neither.
 */
const connector = connect((state: RootState) => {
  const search = searchAddressSlice.read(state);
  return {
    foundTitle: search[AppConstants.SEARCH_ADDRESS_TITLE],
    foundAddress: search[AppConstants.SEARCH_ADDRESS_DETAILS],
  };
});

interface AddressLineConfirmProps extends ConnectedProps<typeof connector> {
  /** Where one of these two is empty, the place that was searched for last stands in. */
  addressTitle?: string;
  address?: string;
  onChange: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The place that is chosen on a map, with the way to another. */
export const AddressLineConfirm = connector(function AddressLineConfirm({
  addressTitle,
  address,
  foundTitle,
  foundAddress,
  onChange,
  style,
}: AddressLineConfirmProps) {
  // The fallback treats an empty text like a missing one: without an addressTitle, a foundTitle of
  // 'Mint Lane' is what shows.
  return (
    <WRow style={[lineStyles.line, style]}>
      <WView flex>
        <WRow style={styles.title}>
          {Images.CurrentPinIcon}
          <WText type="name" style={lineStyles.title}>
            {addressTitle || foundTitle}
          </WText>
        </WRow>
        <WText
          type="body"
          lines={2}
          ellipsizeMode="tail"
          accessibilityLiveRegion="polite"
          color={Colors.gray}
        >
          {address || foundAddress}
        </WText>
      </WView>
      <WTouchable onPress={onChange}>
        <WText type="name" color={Colors.red}>
          Change
        </WText>
      </WTouchable>
    </WRow>
  );
});

const styles = StyleSheet.create({ title: { alignItems: 'center', gap: Utils.scaleSize(4) } });
