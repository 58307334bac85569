import { LinearGradient } from 'expo-linear-gradient';
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { connect, type ConnectedProps } from 'react-redux';

import { EnvironmentConfig } from '@/services/config';
import { Utils } from '@/services/utils';
import { AppConstants } from '@/state/constants';
import { Colors, Images } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { circle, WText, WView } from '@/ui/widgets';

import { callDisconnect, calling_data_state_to_props } from '../CallActions';
import { EndButton } from '../screen/EndButton';
import { CallAudio } from './CallAudio';

const GIVE_UP_MS = 30_000;

const connector = connect(calling_data_state_to_props, { callDisconnect });

interface OutgoingCallScreenProps {
  storeName?: string;
  storeImage?: string;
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
    clearTimeout(this.timer);
  }

  override render() {
    const { storeName, storeImage, onEndCall, device_video_call_error_message: error } = this.props;
    return (
      <SafeAreaInsetsContext.Consumer>
        {(insets) => (
          <LinearGradient
            colors={['rgba(0, 0, 0, 0.85)', 'rgba(0, 0, 0, 0.6)', 'rgba(0, 0, 0, 0)']}
            locations={[0, 0.18, 0.45]}
            style={[
              StyleSheet.absoluteFill,
              styles.page,
              { paddingTop: insets?.top, paddingBottom: insets?.bottom },
            ]}
          >
            <WView dial={5} style={styles.top}>
              {Images.ToviWhiteLogoIcon}
              <WText
                type="display"
                center
                lines={2}
                accessibilityRole="header"
                color={Colors.white}
              >
                {storeName}
              </WText>
              <Photo uri={storeImage || EnvironmentConfig.dummyImgUrl} style={styles.photo} />
              <WText type="heading" center lines={0} accessibilityLiveRegion="polite">
                {error || AppConstants.LABEL_CALLING}
              </WText>
            </WView>
            <WView dial={5} style={styles.bottom}>
              <EndButton disabled={Boolean(error)} onPress={() => onEndCall?.()} />
            </WView>
            <CallAudio />
          </LinearGradient>
        )}
      </SafeAreaInsetsContext.Consumer>
    );
  }
}

export const OutgoingCallScreen = connector(OutgoingCallScreenView);

const styles = StyleSheet.create({
  page: { justifyContent: 'space-between', backgroundColor: Colors.tagLightGray },
  top: { gap: Utils.scaleSize(22), padding: Utils.scaleSize(24) },
  photo: circle(150),
  bottom: { paddingVertical: Utils.scaleSize(36) },
});
