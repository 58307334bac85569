/*
 * Stacks a running call in layers: the audio panel at the back, the remote videos over it, and the
 * logo, own picture, orders and controls on top. The top layer takes no presses on its empty
 * areas, so they reach the videos below and call onPressPicture. Room state and toggles come in as
 * one `room` object, which is handed on to the panel and the controls.
 */
import { useContext, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { LocalVideo } from '@/platform/room';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WRow, WView } from '@/ui/widgets';

import type { RoomView } from '../room/CallRoom';
import { RemoteVideos } from '../room/RemoteVideos';
import { AudioPanel } from './AudioPanel';
import { CallControls, type CallControlsProps } from './CallControls';
import { usePreviewHeight } from './previewHeight';

/**
 * Leaves out what RoomView has already, so the caller passes the toggles once, inside `room`.
 */
interface CallViewProps extends Omit<CallControlsProps, keyof RoomView> {
  room: RoomView;
  /** Who is on the other side. */
  peerName?: string;
  onPressPicture: () => void;
  /** What stands above the controls. */
  children?: ReactNode;
}

/** A call in progress: the other side's picture, with the own one and the controls above it. */
export function CallView({
  room,
  peerName = '',
  onPressPicture,
  children,
  ...controls
}: CallViewProps) {
  // Read from the context itself, which can be null without a provider; the paddings are then
  // undefined.
  const insets = useContext(SafeAreaInsetsContext);
  const previewHeight = usePreviewHeight();
  return (
    <>
      <AudioPanel {...room} name={peerName} />
      <RemoteVideos videoTracks={room.videoTracks} label={peerName} onPress={onPressPicture} />
      <WView
        flex
        spaceBetween
        pointerEvents="box-none"
        style={{ paddingTop: insets?.top, paddingBottom: insets?.bottom }}
      >
        <WView dial={5} pointerEvents="none" style={styles.logo}>
          {Images.ToviWhiteLogoIcon}
        </WView>
        <WView pointerEvents="box-none">
          <WRow
            dial={9}
            pointerEvents="box-none"
            style={[styles.aboveControls, !controls.isButtonDisplay && styles.lowered]}
          >
            {children}
            {room.isVideoEnabled && (
              <WView pointerEvents="none" style={[styles.preview, { height: previewHeight }]}>
                <LocalVideo label="You" />
              </WView>
            )}
          </WRow>
          <CallControls {...controls} {...room} />
        </WView>
      </WView>
    </>
  );
}

/**
 * The preview gets its height from the hook and its width from the ratio: 130 scaled units high
 * makes it 90 wide. `lowered` moves the row down into the space that the hidden controls leave.
 */
const styles = StyleSheet.create({
  logo: { paddingTop: Utils.scaleSize(14) },
  aboveControls: { gap: Utils.scaleSize(8), paddingHorizontal: Utils.scaleSize(14) },
  lowered: { transform: [{ translateY: Utils.scaleSize(40) }] },
  preview: {
    overflow: 'hidden',
    aspectRatio: 90 / 130,
    borderWidth: 1,
    borderColor: Colors.white,
    borderRadius: Utils.scaleSize(10),
    backgroundColor: Colors.appleBlack,
  },
});
