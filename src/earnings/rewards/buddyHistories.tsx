/*
 * Describes the two histories of a buddy's rewards, earnings from streams and requests for
 * withdrawal, as data for a Histories component. Each entry has a title and a function that makes
 * a PagedList, which takes its rows from a source in BuddyRewardsActions and draws them with a
 * memoized row. The withdrawal row picks its heading, word and color from a small table by the
 * entry's status.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import type { WithdrawalEntry, ZavuRewardEntry } from '@/model/records/earnings';
import { formatDate, formatSpan } from '@/services/dates';
import { Utils } from '@/services/utils';
import { Colors, inkOn } from '@/ui/assets';
import { ListComponent } from '@/ui/cards';
import { PagedList } from '@/ui/lists';
import { WRow, WText, WView } from '@/ui/widgets';

import { buddyWithdrawals, streamRewards } from './BuddyRewardsActions';
import { Earned, PicturedEntry } from './entryParts';
import type { History } from './Histories';

/**
 * The event may be missing from an entry: the title and photo then stay empty, while times and
 * amount, which belong to the entry itself, still show.
 */
const StreamReward = memo(function StreamReward({ entry }: { entry: ZavuRewardEntry }) {
  const { eventId, amount, eventStartTime, eventEndTime } = entry;
  return (
    <PicturedEntry photo={eventId?.imageLink}>
      <WText type="name" lines={2}>
        {eventId?.title}
      </WText>
      <WText type="note">{formatDate(eventStartTime, 'DD-MMMM-YYYY').toUpperCase()}</WText>
      <WRow spaceBetween>
        <WText type="note">{formatDate(eventStartTime, 'hh:mm A')}</WText>
        <WText type="note">Duration : {formatSpan(eventStartTime, eventEndTime)}</WText>
      </WRow>
      <Earned amount={amount} what="stream" />
    </PicturedEntry>
  );
});

/**
 * The look for every status that the table below doesn't list. It is also compared by identity, so
 * a row must use this very object, not a copy, for its remarks to appear.
 */
const failed: { heading: string; word: string; color: string } = {
  heading: 'Requested Money',
  word: 'Failed',
  color: Colors.red,
};

/**
 * Partial makes a lookup possibly undefined for the type checker, so the fallback to failed can't
 * be forgotten. The keys must match the server's spelling, capitals included: "completed" would
 * count as failed.
 */
const states: Partial<Record<string, typeof failed>> = {
  COMPLETED: { heading: 'Sent Money', word: 'Completed', color: Colors.green },
  PENDING: { heading: 'Requested Money', word: 'Pending', color: Colors.orangeNew },
};

const Withdrawal = memo(function Withdrawal({ entry }: { entry: WithdrawalEntry }) {
  // An entry without a status finds nothing in the table and is shown as failed, with its remarks.
  const { status = '', userId, amount, updatedAt, remarks } = entry;
  const state = states[status] ?? failed;
  // Shared by the state's word and the amount, so both have the same background. The text on it
  // comes from inkOn with the same color, so a change in the table reaches both.
  const chip = [styles.chip, { backgroundColor: state.color }];
  return (
    <WRow spaceBetween style={styles.withdrawal}>
      <WView flex style={styles.texts}>
        <WText type="name" color={Colors.primary}>
          {state.heading}
        </WText>
        <WText type="body" lines={2}>
          To : {userId?.rewardBankDetails?.accountNumber}
        </WText>
        {state === failed && (
          <WText type="body" lines={0}>
            Remarks : {remarks}
          </WText>
        )}
        <WText type="tag" color={inkOn(state.color)} style={chip}>
          {state.word}
        </WText>
      </WView>
      <WView dial={3} style={styles.texts}>
        <WText type="note">{formatDate(updatedAt, 'DD-MMM-YYYY')}</WText>
        <WText type="name" color={inkOn(state.color)} style={chip}>
          ₹{amount || 0}
        </WText>
      </WView>
    </WRow>
  );
});

/**
 * Exactly two entries, in the order EARN, then WITHDRAWS, as the tuple type of Histories asks.
 */
export const buddyHistories: [History, History] = [
  {
    title: 'EARN',
    line: 45,
    list: (props) => (
      <PagedList
        {...props}
        source={streamRewards}
        renderItem={({ item }) => <StreamReward entry={item} />}
        empty={<ListComponent label="You haven't earn rewards yet." />}
      />
    ),
  },
  {
    title: 'WITHDRAWS',
    line: 90,
    // The spread comes first, so what Histories passes can't replace the source, the row or the
    // text for an empty list.
    list: (props) => (
      <PagedList
        {...props}
        source={buddyWithdrawals}
        renderItem={({ item }) => <Withdrawal entry={item} />}
        empty={<ListComponent label="You haven't requested for any withdrawal yet." />}
      />
    ),
  },
];

const styles = StyleSheet.create({
  withdrawal: { gap: Utils.scaleSize(10), padding: Utils.scaleSize(14) },
  texts: { gap: Utils.scaleSize(4) },
  chip: {
    alignSelf: 'flex-start',
    overflow: 'hidden',
    paddingHorizontal: Utils.scaleSize(8),
    paddingVertical: 3,
    borderRadius: 10,
  },
});
