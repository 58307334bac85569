/*
 * Lays out one past call as a row: photo, then name, duration and earnings, then time and date. It
 * holds no state and formats no dates; its callers spread the result of callTimes into the props.
 * Flags in the props leave out the duration or the earnings.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images, textSize } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { circle, WRow, WText, WView } from '@/ui/widgets';

interface EarningsProps {
  isReward?: boolean;
  reward_points?: number;
  /** The points are a buyer's rewards, and no rupees. */
  fromMenu?: boolean;
}

interface CallLogCardProps extends EarningsProps {
  name?: string;
  imageSource?: string;
  time: string;
  date: string;
  /**
   * Isn't shown for a missed call, so it can be left out there.
   */
  duration?: string;
  isMissedCall?: boolean;
  /** Leaves out what the call earned. */
  fromAgentDashboard?: boolean;
}

/**
 * With 12 points it reads "12" and the reward icon when fromMenu is set, and "₹ 12" without it.
 * Zero or missing points leave the number blank, but the sentence around it stays.
 */
const Earnings = ({ reward_points, fromMenu }: EarningsProps) => (
  <WRow dial={4} style={styles.earnings}>
    <WText type="note">You have earned</WText>
    <WText type="name" fontSize={textSize(11)} color={Colors.greenType1}>
      {fromMenu ? reward_points || '' : `₹ ${reward_points || ''}`}
    </WText>
    {fromMenu && Images.CallRewardIcon}
    <WText type="note">for this call</WText>
  </WRow>
);

/** One past call. */
export const CallLogCard = (props: CallLogCardProps) => (
  <WRow dial={4} style={styles.row}>
    <Photo uri={props.imageSource} style={styles.photo} />
    <WView flex style={styles.facts}>
      <WText type="name">{props.name}</WText>
      {!props.isMissedCall && <WText type="note">Duration: {props.duration}</WText>}
      {props.isReward && !props.fromAgentDashboard && <Earnings {...props} />}
    </WView>
    <WView style={styles.when}>
      <WText type="label">{props.time}</WText>
      <WText type="note">{props.date}</WText>
    </WView>
  </WRow>
);

const styles = StyleSheet.create({
  row: { gap: Utils.scaleSize(12), padding: Utils.scaleSize(12) },
  photo: circle(60),
  facts: { gap: Utils.scaleSize(3) },
  earnings: { flexWrap: 'wrap', columnGap: Utils.scaleSize(3) },
  when: { alignItems: 'flex-end', gap: Utils.scaleSize(3) },
});
