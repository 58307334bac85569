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
  return (
    <WView style={[styles.rail, { bottom: Utils.scaleSize(is_product_display ? 160 : 90) }]}>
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
  );
});

const styles = StyleSheet.create({
  rail: {
    position: 'absolute',
    right: 0,
    minWidth: Utils.scaleSize(45),
    maxWidth: Utils.scaleSize(55),
    paddingVertical: Utils.scaleSize(8),
    borderTopLeftRadius: Utils.scaleSize(20),
    borderBottomLeftRadius: Utils.scaleSize(20),
    backgroundColor: 'rgba(116, 89, 175, 0.55)',
  },
});
