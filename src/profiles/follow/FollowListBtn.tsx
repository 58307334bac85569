/*
 * A follow button joined to the Redux store and drawn in one of four looks. The status comes from
 * the store's follow list, with the one handed in as a fallback, so a press on one button shows on
 * the others for that account. When neither knows the status for a signed-in user, the button asks
 * the server and looks faded until an answer is stored. What a press does depends on who presses
 * and on what is known by then.
 */
import { memo, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { isFeedLoading } from '@/feed/FeedActions';
import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import { askToSignIn } from '@/session/askToSignIn';
import { signedIn } from '@/state/signedIn';
import { deviceSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, textSize } from '@/ui/assets';
import type { FollowButtonProps } from '@/ui/cards';
import { WButton, WRow, WText, WTouchable } from '@/ui/widgets';

import { changeFollow, checkFollowStatus, followStatusOf } from './FollowActions';

interface FollowListBtnProps extends FollowButtonProps {
  /** The look over a video. */
  fromHome?: boolean;
  /** The look in a live event. */
  fromZavu?: boolean;
}

/**
 * A status in the store wins over the prop even when it is false, as ?? falls through only on null
 * and undefined.
 */
const connector = connect(
  (state: RootState, { otherUserId = '', followStatus }: FollowListBtnProps) => ({
    isFollowed: followStatusOf(state, otherUserId) ?? followStatus,
    isOwn: signedIn(state).userId === otherUserId,
    isSignedIn: Boolean(signedIn(state).token),
    isGuest: deviceSlice.read(state)[AppConstants.DEVICE_IS_LOGIN_SKIPPED],
    isFeedLoading: isFeedLoading(state),
  }),
  { askToSignIn, changeFollow, checkFollowStatus },
);

const LabelOverVideo = memo(function LabelOverVideo({ children }: { children: string }) {
  return (
    <WRow dial={5} style={styles.overVideo}>
      <WText fontSize={5} color={Colors.white}>
        ⬤
      </WText>
      <WText type="name" fontSize={textSize(12)} color={Colors.white}>
        {children}
      </WText>
    </WRow>
  );
});

/** Follows an account, and agrees with every other button for the same one. Nobody follows himself. */
export const FollowListBtn = connector(function FollowListBtn({
  otherUserId = '',
  fromHome,
  fromProfile,
  fromZavu,
  isFollowed,
  isOwn,
  isSignedIn,
  isGuest,
  ...props
}: FollowListBtnProps & ConnectedProps<typeof connector>) {
  const isUnknown = isSignedIn && !isOwn && isFollowed === undefined;
  const { checkFollowStatus: check } = props;

  // A failed check leaves isUnknown true, so the effect doesn't run again by itself; a press is
  // what repeats the question.
  useEffect(() => {
    if (isUnknown && otherUserId) void check(otherUserId);
  }, [isUnknown, otherUserId, check]);

  // The order of the cases matters: a guest is asked to sign in before anything is sent, and an
  // unknown status is looked up, not toggled, since changeFollow must be told the present status
  // to turn it round.
  const onPress = () => {
    if (props.isFeedLoading) return;
    if (isGuest) props.askToSignIn();
    else if (isUnknown) void check(otherUserId);
    else if (isSignedIn) {
      // Only the looks of a profile and of a live event also change the follower count in the
      // event slice.
      void props.changeFollow(otherUserId, Boolean(isFollowed), fromProfile || fromZavu);
    }
  };

  // Stands after the effect, so that the same hooks run whether or not the account is the user's
  // own.
  if (isOwn) return null;

  const label = isFollowed ? 'Following' : 'Follow';
  if (fromHome) {
    const shortLabel = isFollowed ? 'Followed' : label;
    return (
      <WTouchable
        onPress={onPress}
        disabled={props.isFeedLoading}
        accessibilityLabel={shortLabel}
        style={isUnknown && styles.unknown}
      >
        <LabelOverVideo>{shortLabel}</LabelOverVideo>
      </WTouchable>
    );
  }
  // A profile's look goes before a live event's if both flags are set; with neither, the button
  // fills its row.
  const look = fromProfile ? styles.profile : fromZavu ? styles.live : styles.row;
  return (
    <WButton
      label={fromProfile || fromZavu ? label.toUpperCase() : label}
      onPress={onPress}
      fontSize={textSize(fromZavu ? 14 : 12)}
      containerStyle={[styles.button, look, isUnknown && styles.unknown]}
    />
  );
});

const styles = StyleSheet.create({
  /** A press asks the server again. */
  unknown: { opacity: 0.5 },
  overVideo: { gap: Utils.scaleSize(4) },
  button: {
    height: Utils.scaleSize(32),
    paddingHorizontal: Utils.scaleSize(8),
    borderRadius: Utils.scaleSize(6),
  },
  profile: { minWidth: '47%', backgroundColor: Colors.purpleButton },
  live: { minWidth: '55%', minHeight: 48, borderRadius: 24, backgroundColor: Colors.primary },
  row: { width: '100%', backgroundColor: Colors.purpleButton },
});
