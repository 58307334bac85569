/*
 * Draws one account per row, either with a follow button or with an unblock button. Neither row
 * keeps state: what they show comes in as props, and a press on unblock goes back out through a
 * callback. The follow row doesn't know how following works. It renders the component it is given
 * and hands it the account's id and follow status. Both rows share the name block and one
 * stylesheet.
 */
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';

import type { UserSummary } from '@/model/records/profiles';
import { EnvironmentConfig } from '@/services/config';
import { Utils } from '@/services/utils';
import { Colors, textSize } from '@/ui/assets';
import { circle, WButton, WRow, WText, WView } from '@/ui/widgets';

import { Photo } from './Photo';

/** What rows and cards hand to the follow button. */
export interface FollowButtonProps {
  /** The public id of the account to follow. */
  otherUserId?: string;
  followStatus?: boolean;
  fromProfile?: boolean;
}

const Names = ({ userName, name }: UserSummary) => (
  <>
    <WText type="name">{userName}</WText>
    <WText type="note">{name}</WText>
  </>
);

interface FollowListProps extends FollowButtonProps {
  /**
   * A component, not an element, because the row itself fills in the id and status. The capital
   * letter matters: JSX would take a lower-case tag for a built-in element.
   */
  FollowListBtn: ComponentType<FollowButtonProps>;
  profilePic?: string;
  userName?: string;
  name?: string;
  /**
   * Shown when omitted. With false the button's flex half goes too, so the names get that width.
   */
  isShowFollowBtn?: boolean;
}

/** An account in a list of followers. */
export const FollowList = ({ FollowListBtn, isShowFollowBtn = true, ...user }: FollowListProps) => (
  <WRow dial={4} style={styles.row}>
    <Photo uri={user.profilePic} style={styles.photo} />
    <WView flex>
      <Names userName={user.userName} name={user.name} />
    </WView>
    {isShowFollowBtn && (
      <WView flex>
        <FollowListBtn otherUserId={user.otherUserId} followStatus={user.followStatus} />
      </WView>
    )}
  </WRow>
);

interface BlockUserItemProps {
  /**
   * When undefined, an empty record stands in and the dummy picture shows, as it does for an empty
   * `photo`.
   */
  data?: UserSummary;
  onUnblock?: () => void;
  loading?: boolean;
}

/** An account in the list of blocked users. */
export const BlockUserItem = ({ data = {}, onUnblock, loading }: BlockUserItemProps) => (
  <WRow dial={4} style={styles.row}>
    <Photo uri={data.photo || EnvironmentConfig.dummyImgUrl} style={styles.photo} />
    <WRow flex spaceBetween dial={4}>
      <WView style={styles.blocked}>
        <Names userName={data.userName} name={data.name} />
      </WView>
      <WButton
        label="UNBLOCK"
        isLoading={loading}
        onPress={() => onUnblock?.()}
        fontSize={textSize(10)}
        containerStyle={styles.unblock}
      />
    </WRow>
  </WRow>
);

/**
 * In a blocked row the names take 65% and the button 25%, which leaves 10% between them. Once the
 * inner row is narrower than four times the button's `minWidth`, that minimum wins and eats into
 * the gap.
 */
const styles = StyleSheet.create({
  row: {
    gap: Utils.scaleSize(10),
    paddingHorizontal: Utils.scaleSize(14),
    paddingVertical: Utils.scaleSize(10),
  },
  photo: circle(54),
  blocked: { width: '65%' },
  unblock: {
    width: '25%',
    minWidth: Utils.scaleSize(62),
    height: Utils.scaleSize(30),
    borderRadius: Utils.scaleSize(8),
    backgroundColor: Colors.purpleButton,
  },
});
