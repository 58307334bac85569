/*
 * Draws the page on which a caller waits and hangs up by itself if the page is still there after
 * thirty seconds. A single timer, started on mounting and cleared on unmounting, ties that limit
 * to the life of the page. An error message from the redux state takes the place of the calling
 * label and disables the End button at the same time.
 */
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { EnvironmentConfig } from '@/services/config';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { WText, WView } from '@/ui/widgets';

import { callDisconnect, calling_data_state_to_props } from '../CallActions';
import { inCircle, Pulse } from '../ring/Pulse';
import { RingPage } from '../ring/RingPage';
import { EndButton } from '../screen/EndButton';
import { CallAudio } from './CallAudio';

/**
 * The ringing phone counts the same 30 seconds in RING_MS of ring/pendingCall.ts. Nothing links
 * the two constants, so a change to one has to be made to the other by hand.
 */
const GIVE_UP_MS = 30_000;

const connector = connect(calling_data_state_to_props, { callDisconnect });

interface OutgoingCallScreenProps {
  storeName?: string;
  storeImage?: string;
  /**
   * Runs on a press of End only. The timeout goes through callDisconnect and doesn't call this.
   */
  onEndCall?: () => void;
}

/** What a caller sees while the shop's phone rings. */
class OutgoingCallScreenView extends Component<
  OutgoingCallScreenProps & ConnectedProps<typeof connector>
> {
  private timer?: ReturnType<typeof setTimeout>;

  override componentDidMount() {
    this.timer = setTimeout(() => void this.props.callDisconnect(), GIVE_UP_MS);
  }

  override componentWillUnmount() {
    // Without this, a page left after 10 seconds would still hang up 20 seconds later, whatever
    // the user was doing by then.
    clearTimeout(this.timer);
  }

  override render() {
    // An empty message counts as no error both for the button and for the label, so the two can't
    // disagree.
    const { storeName, storeImage, onEndCall, device_video_call_error_message: error } = this.props;
    return (
      <RingPage
        colors={['rgba(0, 0, 0, 0.9)', 'rgba(0, 0, 0, 0.6)', 'rgba(0, 0, 0, 0)']}
        locations={[0, 0.25, 0.7]}
        style={styles.page}
        buttons={
          <WView dial={5} style={styles.end}>
            <EndButton disabled={Boolean(error)} onPress={() => onEndCall?.()} />
            <WText type="body" color={Colors.black} aria-hidden>
              End
            </WText>
          </WView>
        }
      >
        {Images.ToviWhiteLogoIcon}
        <WText type="display" center lines={4} accessibilityRole="header" color={Colors.white}>
          {storeName}
        </WText>
        <Pulse size={150}>
          <Photo uri={storeImage || EnvironmentConfig.dummyImgUrl} style={styles.photo} />
        </Pulse>
        <WText type="title" center lines={0} color={Colors.black} accessibilityLiveRegion="polite">
          {error || AppConstants.LABEL_CALLING}
        </WText>
        <CallAudio />
      </RingPage>
    );
  }
}

export const OutgoingCallScreen = connector(OutgoingCallScreenView);

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: Colors.tagLightGray },
  photo: { ...inCircle, borderWidth: 4, borderColor: Colors.white },
  end: { gap: Utils.scaleSize(12) },
});
