import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { circle, WTouchable, WView } from '@/ui/widgets';

import { Photo } from './Photo';
import { Shade } from './Shade';

const DeleteButton = ({ onPress }: { onPress?: () => void }) => (
  <WTouchable
    dial={5}
    activeOpacity={1}
    onPress={() => onPress?.()}
    accessibilityLabel="Delete video"
    style={[styles.button, styles.delete]}
  >
    {Images.TrashVideoIcon}
  </WTouchable>
);

interface ThumbnailProps {
  uri?: string | undefined;
  /** What the video is called. */
  label?: string | undefined;
  onPress?: (() => void) | undefined;
}

/** The picture of a video, which opens it. */
const Thumbnail = ({ uri, label, onPress }: ThumbnailProps) => (
  <WTouchable
    disabled={!onPress}
    onPress={onPress}
    accessibilityLabel={label || 'Video'}
    style={StyleSheet.absoluteFill}
  >
    <Photo uri={uri} style={StyleSheet.absoluteFill} />
    <Shade />
  </WTouchable>
);

interface VideosCardProps extends Omit<ThumbnailProps, 'uri'> {
  imgUrl?: string | undefined;
  /** An "approved" video can be deleted. */
  status?: string;
  deleteVideo?: () => void;
}

/** A published video. It fills the box that it is placed in. */
export const VideosCard = ({ imgUrl, status, deleteVideo, ...thumbnail }: VideosCardProps) => (
  <WView flex style={styles.card}>
    <Thumbnail uri={imgUrl} {...thumbnail} />
    {status === 'approved' && <DeleteButton onPress={deleteVideo} />}
  </WView>
);

interface VideosInReviewProps extends Omit<ThumbnailProps, 'uri'> {
  thumbImage?: string | undefined;
  /** "pending" while the video waits for its review. */
  status?: string;
  info?: () => void;
  deleteVideo?: () => void;
}

/** A video that waits for its review, or did not pass it. It fills the box that it is placed in. */
export const VideosInReview = ({
  thumbImage,
  status,
  info,
  deleteVideo,
  ...thumbnail
}: VideosInReviewProps) => (
  <WView flex dial={5} style={styles.card}>
    <Thumbnail uri={thumbImage} {...thumbnail} />
    <WView style={styles.stamp}>
      {status === 'pending' ? Images.PendingStampIcon : Images.RejectedStampIcon}
    </WView>
    <WTouchable
      dial={5}
      activeOpacity={1}
      onPress={() => info?.()}
      accessibilityLabel="About the review"
      style={[styles.button, styles.info]}
    >
      {Images.AddAgentDescriptionIcon}
    </WTouchable>
    <DeleteButton onPress={deleteVideo} />
  </WView>
);

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: Utils.scaleSize(6) },
  stamp: { pointerEvents: 'none' },
  button: {
    position: 'absolute',
    bottom: Utils.scaleSize(6),
    ...circle(28),
  },
  delete: { right: Utils.scaleSize(6), backgroundColor: Colors.red },
  info: { left: Utils.scaleSize(6), backgroundColor: Colors.white },
});
