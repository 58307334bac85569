/*
 * Stacks the buttons for a video in a rail at its right edge. Like takes its state from the store
 * by itself, while the other entries get their counts from the video and their handlers from the
 * caller. The column spans the full height and is filled from the bottom, with an empty block
 * under the rail that holds it clear of what lies at the foot.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import type { FeedVideo } from '@/model/records/feed';
import { Utils } from '@/services/utils';
import { Images } from '@/ui/assets';
import { WView } from '@/ui/widgets';

import { Like } from './Like';
import { RailButton } from './RailButton';

interface VideoActionsProps {
  video: FeedVideo;
  is_product_display: boolean;
  onComments: () => void;
  onShare: () => void;
  /** Without one, there is no flag. */
  onReport?: () => void;
}

/** What one can do with a video, at its right edge. */
export const VideoActions = memo(function VideoActions({
  video,
  is_product_display,
  ...props
}: VideoActionsProps) {
  // The empty block is 160 high above a product card and 90 otherwise, before scaling. Views gets
  // no handler, so it can only be read, and missing counts become 0 so that a number still shows.
  return (
    <WView style={styles.edge}>
      <WView style={styles.rail}>
        <Like video={video} />
        <RailButton icon={Images.ViewsIcon} label="Views" count={video.viewsCounts ?? 0} />
        <RailButton
          icon={Images.CommentIcon}
          label="Comments"
          count={video.commentsCount ?? 0}
          onPress={props.onComments}
        />
        <RailButton icon={Images.ShareIcon} label="Share" onPress={props.onShare} />
        {props.onReport && (
          <RailButton icon={Images.FlagIcon} label="Report" onPress={props.onReport} />
        )}
      </WView>
      <WView style={[styles.below, { height: Utils.scaleSize(is_product_display ? 160 : 90) }]} />
    </WView>
  );
});

/**
 * The column covers the whole height of the video, so it lets touches outside the rail through to
 * what lies beneath.
 */
const styles = StyleSheet.create({
  edge: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  /** Gives way to the buttons on phones held sideways. */
  below: { flexShrink: 1, pointerEvents: 'none' },
  rail: {
    minWidth: Utils.scaleSize(45),
    maxWidth: Utils.scaleSize(55),
    paddingVertical: Utils.scaleSize(8),
    borderTopLeftRadius: Utils.scaleSize(20),
    borderBottomLeftRadius: Utils.scaleSize(20),
    backgroundColor: 'rgba(116, 89, 175, 0.55)',
  },
});
