/*
 * Puts the maker's photo, name and follow button beside the expandable description of a video. It
 * keeps no state, but two of its children are keyed: another userId mounts a new follow button,
 * and another videoId a new description, which has to be measured afresh. Being memoized, it skips
 * a redraw only if the video object and the onPressProfile function stay the same ones.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import type { FeedVideo } from '@/model/records/feed';
import { FollowListBtn } from '@/profiles/follow';
import { EnvironmentConfig } from '@/services/config';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { circle, WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { ExpandableText } from './ExpandableText';

interface PersonDescProps {
  video: FeedVideo;
  followStatus?: boolean;
  is_product_display: boolean;
  onPressProfile: () => void;
}

/** Who made a video, and what it is about. */
export const PersonDesc = memo(function PersonDesc({ video, ...props }: PersonDescProps) {
  // A video without a maker still renders, with a plain "Profile" label and the configured
  // picture. That picture also replaces an empty photo address.
  const { userId, name, photo } = video.user_info ?? {};
  return (
    <WRow style={styles.line}>
      <WTouchable
        onPress={props.onPressProfile}
        accessibilityLabel={name ? `Profile of ${name}` : 'Profile'}
        style={styles.avatar}
      >
        <Photo uri={photo || EnvironmentConfig.dummyImgUrl} style={styles.photo} />
      </WTouchable>
      <WView flex>
        <WRow dial={4} style={styles.nameLine}>
          <WText type="name" color={Colors.white} style={styles.name}>
            {name}
          </WText>
          <FollowListBtn
            key={userId}
            fromHome
            otherUserId={userId}
            followStatus={props.followStatus}
          />
        </WRow>
        <ExpandableText
          key={video.videoId}
          text={video.title}
          tags={video.productsTaggedUrl}
          is_product_display={props.is_product_display}
        />
      </WView>
    </WRow>
  );
});

/**
 * The name may shrink, so a long one gives way to the follow button instead of pushing it out of
 * the line.
 */
const styles = StyleSheet.create({
  line: { width: '92%', alignSelf: 'center', gap: Utils.scaleSize(10) },
  avatar: { alignSelf: 'flex-start' },
  photo: circle(40),
  /** Leaves room for the rail. */
  nameLine: { width: '84%', gap: Utils.scaleSize(8), minHeight: Utils.scaleSize(22) },
  name: { flexShrink: 1 },
});
