import { StyleSheet } from 'react-native';

import { EnvironmentConfig } from '@/services/config';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { circle, WText, WView } from '@/ui/widgets';

import type { RoomView } from '../room/CallRoom';

type AudioPanelProps = Pick<RoomView, 'status' | 'otherSide'> & { name: string };

const labels: Record<RoomView['otherSide'], string> = {
  connecting: 'Connecting on audio',
  connected: 'Connected on audio',
  left: 'The other side has left',
};

/** Shows who is on the line while no picture comes from there. */
export const AudioPanel = ({ status, otherSide, name }: AudioPanelProps) => (
  <WView dial={5} style={[StyleSheet.absoluteFill, styles.panel]}>
    <Photo uri={EnvironmentConfig.dummyImgUrl} style={styles.photo} />
    <WText type="body" color={Colors.white} accessibilityLiveRegion="polite">
      {status === 'disconnected' ? 'Not connected' : labels[otherSide]}
    </WText>
    <WText type="title" center lines={4} color={Colors.white}>
      {name}
    </WText>
  </WView>
);

const styles = StyleSheet.create({
  panel: {
    gap: Utils.scaleSize(10),
    // The order button lies at the right.
    paddingHorizontal: Utils.scaleSize(58),
    // The own picture and an order can lie below.
    paddingBottom: Utils.scaleSize(150),
    backgroundColor: Colors.black,
  },
  photo: circle(150),
});
