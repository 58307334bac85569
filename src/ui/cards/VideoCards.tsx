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

export interface VideosCardProps {
  imgUrl?: string;
  /** An "approved" video can be deleted. */
  status?: string;
  deleteVideo?: () => void;
}

/** A published video. It fills the box that it is placed in. */
export const VideosCard = ({ imgUrl, status, deleteVideo }: VideosCardProps) => (
  <WView flex style={styles.card}>
    <Photo uri={imgUrl} style={StyleSheet.absoluteFill} />
    <Shade />
    {status === 'approved' && <DeleteButton onPress={deleteVideo} />}
  </WView>
);

export interface VideosInReviewProps {
  thumbImage?: string;
  /** "pending" while the video waits for its review. */
  status?: string;
  info?: () => void;
  deleteVideo?: () => void;
}

/** A video that waits for its review, or did not pass it. It fills the box that it is placed in. */
export const VideosInReview = ({ thumbImage, status, info, deleteVideo }: VideosInReviewProps) => (
  <WView flex dial={5} style={styles.card}>
    <Photo uri={thumbImage} style={StyleSheet.absoluteFill} />
    <Shade />
    <WView>{status === 'pending' ? Images.PendingStampIcon : Images.RejectedStampIcon}</WView>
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
  button: {
    position: 'absolute',
    bottom: Utils.scaleSize(6),
    ...circle(28),
  },
  delete: { right: Utils.scaleSize(6), backgroundColor: Colors.red },
  info: { left: Utils.scaleSize(6), backgroundColor: Colors.white },
});
