/*
 * Fills the call screen with a black panel holding a photo, a line on the connection and the name
 * of the peer. CallView draws it before the remote videos, so it's the layer beneath them. It
 * keeps no state: the line follows the room's status and otherSide.
 */
import { StyleSheet } from 'react-native';

import { EnvironmentConfig } from '@/services/config';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { WText, WView } from '@/ui/widgets';

import type { RoomView } from '../room/CallRoom';
import { usePreviewHeight } from './previewHeight';

type AudioPanelProps = Pick<RoomView, 'status' | 'otherSide'> & { name: string };

/**
 * The Record type ties this to the union: a new otherSide value won't compile until it has a text
 * here.
 */
const labels: Record<RoomView['otherSide'], string> = {
  connecting: 'Connecting on audio',
  connected: 'Connected on audio',
  left: 'The other side has left',
};

/** Shows who is on the line while no picture comes from there. */
export function AudioPanel({ status, otherSide, name }: AudioPanelProps) {
  // The own picture and an order can lie below.
  const paddingBottom = usePreviewHeight() + Utils.scaleSize(20);
  // The own room's state goes first: with status 'disconnected' the line reads "Not connected",
  // even if otherSide still says 'connected'.
  return (
    <WView dial={5} style={[StyleSheet.absoluteFill, styles.panel, { paddingBottom }]}>
      <Photo uri={EnvironmentConfig.dummyImgUrl} style={styles.photo} />
      <WText
        type="body"
        color={Colors.white}
        accessibilityLiveRegion="polite"
        style={styles.status}
      >
        {status === 'disconnected' ? 'Not connected' : labels[otherSide]}
      </WText>
      <WText type="title" center lines={4} color={Colors.white}>
        {name}
      </WText>
    </WView>
  );
}

/**
 * In a low window the photo gives up height, while the status line keeps its own.
 */
const styles = StyleSheet.create({
  panel: {
    gap: Utils.scaleSize(10),
    // The order button lies at the right.
    paddingHorizontal: Utils.scaleSize(58),
    // The logo lies above.
    paddingTop: Utils.scaleSize(50),
    backgroundColor: Colors.black,
  },
  photo: { flexShrink: 1, height: Utils.scaleSize(150), aspectRatio: 1, borderRadius: 999 },
  status: { flexShrink: 0 },
});
