/*
 * Divides the area of its parent evenly among the tracks and takes a press anywhere on them as
 * one.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { RemoteVideo } from '@/platform/room';

import type { RoomView } from './CallRoom';

interface RemoteVideosProps extends Pick<RoomView, 'videoTracks'> {
  label: string;
  /**
   * Left out, a press does nothing.
   */
  onPress?: () => void;
}

/** The pictures that come from the other side. They share the screen. */
export const RemoteVideos = ({ videoTracks, label, onPress }: RemoteVideosProps) => (
  <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={StyleSheet.absoluteFill}>
    {Object.values(videoTracks).map((track) => (
      <View key={track.trackId} style={styles.track}>
        <RemoteVideo track={track} label={label} />
      </View>
    ))}
  </Pressable>
);

/**
 * Equal shares of the height: one track fills the area, two get half each.
 */
const styles = StyleSheet.create({ track: { flex: 1 } });
