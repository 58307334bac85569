/*
 * Shows a card about the host over the event page, with photo, names, follower counts and buttons
 * to view the profile or to follow. Who the host is comes in through props, while the counts and
 * the follow state are read from the shared event state, so they can change while the card is
 * open. The back button and the cross both end in onClose, and visibility is left to the parent.
 */
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { EventOwner } from '@/model/records/events';
import { FollowListBtn } from '@/profiles/follow';
import { EnvironmentConfig } from '@/services/config';
import { Utils } from '@/services/utils';
import { eventSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { AlertCross, AlertLayer } from '@/ui/alerts';
import { Photo } from '@/ui/cards';
import { circle, SideButton, WRow, WText, WView } from '@/ui/widgets';

/**
 * These three fields belong to the event being watched, not to the host prop: whoever opens the
 * card must have filled them for the same host, or the numbers and the name won't match.
 */
const connector = connect((state: RootState) => {
  const event = eventSlice.read(state);
  return {
    followers: event[AppConstants.EVENT_FOLLOWER_COUNT],
    followings: event[AppConstants.EVENT_FOLLOWING_COUNT],
    isFollowed: event[AppConstants.EVENT_CHECK_USER_FOLLOW],
  };
});

interface HostPopupProps extends ConnectedProps<typeof connector> {
  visible: boolean;
  host?: EventOwner;
  onClose: () => void;
  onViewProfile: () => void;
}

const Count = ({ count, label }: { count: number; label: string }) => (
  <WView flex dial={5}>
    <WText type="heading">{count}</WText>
    <WText type="note">{label}</WText>
  </WView>
);

/** Who holds the event. */
export const HostPopup = connector(function HostPopup({
  visible,
  host = {},
  followers,
  followings,
  isFollowed,
  onClose,
  onViewProfile,
}: HostPopupProps) {
  // The defaults stand in for undefined only: an empty name stays empty, and a null host would
  // throw here. An empty photo does get the placeholder, because that is chosen with || below.
  const { userId, photo, name = 'NA', userName = 'NA' } = host;
  return (
    <AlertLayer visible={visible} label={name} onBack={onClose} cardStyle={styles.card}>
      <Photo uri={photo || EnvironmentConfig.dummyImgUrl} style={styles.photo} />
      <WView dial={5} style={styles.line}>
        <WText type="name" center lines={2}>
          {name}
        </WText>
        <WText type="note" center>
          {userName}
        </WText>
      </WView>
      <WRow style={styles.line}>
        <Count count={followers} label="Followers" />
        <Count count={followings} label="Followings" />
      </WRow>
      <WView style={styles.profile}>
        <SideButton label="VIEW PROFILE" onPress={onViewProfile} />
      </WView>
      <FollowListBtn
        fromZavu
        otherUserId={userId}
        // The button itself asks about who doesn't seem to be followed.
        followStatus={isFollowed || undefined}
      />
      <AlertCross onPress={onClose} />
    </AlertLayer>
  );
});

const styles = StyleSheet.create({
  card: { width: '80%', alignItems: 'center', gap: Utils.scaleSize(12) },
  photo: circle(70),
  line: { width: '100%' },
  profile: { minWidth: '55%' },
});
