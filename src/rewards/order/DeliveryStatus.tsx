/*
 * Shows the tracking ID of a parcel and a button that opens the courier's page. Both come from the
 * one trackingUrl: the ID is cut out of it for display, while the button uses the whole address.
 */
import { StyleSheet } from 'react-native';

import { showAlert } from '@/platform/dialogs/alerts';
import { openAddress } from '@/platform/outside/links';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { WButton, WRow, WText, WView } from '@/ui/widgets';

/** Where the courier tells how far the parcel has come. */
export function DeliveryStatus({ trackingUrl }: { trackingUrl: string }) {
  // Takes what stands between the first '=' and the next: 'track?id=AB12' gives 'AB12'. Without an
  // '=' it is undefined, and the label stands alone.
  const [, trackingId] = trackingUrl.split('=');
  const onClickTrackOrder = async () => {
    // A falsy answer from openAddress is told to the user with the address itself.
    if (!(await openAddress(trackingUrl))) showAlert({ title: `Invalid URL: ${trackingUrl}` });
  };
  return (
    <WView style={styles.block}>
      <WText type="heading">DELIVERY STATUS</WText>
      <WRow dial={4} style={styles.line}>
        <WView flex>
          <WText type="body" lines={0}>
            You Can Track Your Order Here
          </WText>
          <WText type="label" lines={0}>
            Tracking ID: {trackingId}
          </WText>
        </WView>
        <WButton
          label="TRACK ORDER"
          onPress={() => void onClickTrackOrder()}
          containerStyle={styles.button}
        />
      </WRow>
    </WView>
  );
}

const styles = StyleSheet.create({
  block: { gap: Utils.scaleSize(6) },
  line: { gap: Utils.scaleSize(10) },
  button: {
    minHeight: 40,
    paddingHorizontal: Utils.scaleSize(14),
    borderRadius: 20,
    backgroundColor: Colors.primary,
  },
});
