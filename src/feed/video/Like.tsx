/*
 * Ties the heart on the rail to the store. likeOf derives the flag and the count for this video
 * from the state, and a press either toggles the like or, for a guest, asks for a sign-in. No
 * state is kept here, so a changed heart arrives through the props.
 */
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { FeedVideo } from '@/model/records/feed';
import { askToSignIn } from '@/session/askToSignIn';
import { deviceSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Images } from '@/ui/assets';

import { likeOf, videoLikeAndDislike } from '../FeedActions';
import { RailButton } from './RailButton';

interface LikeProps {
  video: FeedVideo;
}

const connector = connect(
  (state: RootState, { video }: LikeProps) => {
    const { like_status, likeCount } = likeOf(state, video);
    return {
      isLiked: like_status,
      count: likeCount,
      isGuest: deviceSlice.read(state)[AppConstants.DEVICE_IS_LOGIN_SKIPPED],
    };
  },
  { askToSignIn, videoLikeAndDislike },
);

export const Like = connector(function Like({
  video,
  isLiked,
  count,
  isGuest,
  ...props
}: LikeProps & ConnectedProps<typeof connector>) {
  return (
    <RailButton
      icon={isLiked ? Images.HeartIcon : Images.UnlikeIcon}
      label="Like"
      selected={isLiked}
      count={count}
      onPress={() => {
        // The calls go through props because those versions dispatch; the imports of the same name
        // would only create an action.
        if (isGuest) props.askToSignIn();
        else void props.videoLikeAndDislike(video);
      }}
    />
  );
});
