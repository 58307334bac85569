/*
 * Draws a button for each gift and sends the chosen one after a confirmation. A press compares the
 * cost with the balance in the event slice, then either opens the question or reports the shortage
 * through handleAlert. One alert serves for both the question and the notice of cancelling, and
 * its state remembers the gift between the press and the answer.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import { eventSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { CustomAlert } from '@/ui/alerts';
import { Colors } from '@/ui/assets';
import { WText, WTouchable, WView } from '@/ui/widgets';

import { submitZavuActivities } from '../EngagementActions';
import { gifts, type ZavuGift } from '../gifts/gifts';

const connector = connect(
  (state: RootState) => {
    // A balance that isn't in the store counts as 0, so a gift with a cost above that is refused.
    const event = eventSlice.read(state);
    return {
      balance: event[AppConstants.EVENT_USER_COINS_BALANCE] ?? 0,
      isLoading: event[AppConstants.EVENT_USER_COINS_BALANCE_LOADING],
    };
  },
  { submitZavuActivities },
);

interface GiftColumnProps extends ConnectedProps<typeof connector> {
  eventId?: string;
  handleAlert?: (isVisible: boolean, title: string, text: string) => void;
}

/**
 * Gives '1 coin' for 1 and '5 coins' for 5.
 */
const coins = (cost: number) => `${cost} ${cost === 1 ? 'coin' : 'coins'}`;

interface GiftAlert {
  isOpen: boolean;
  gift?: ZavuGift;
  isCancelled?: boolean;
}

/** The gifts that a viewer can send. Their counts and pictures come back over the event channel. */
export const GiftColumn = connector(function GiftColumn({
  eventId,
  balance,
  isLoading,
  handleAlert,
  ...props
}: GiftColumnProps) {
  const [{ isOpen, gift, isCancelled }, setAlert] = useState<GiftAlert>({ isOpen: false });

  const submit = (chosen: ZavuGift) => {
    // An exact match is enough: with 10 coins a gift of 10 passes, with 9 it doesn't. This is only
    // a first check, as EventChannel can still bring an 'insufficient-coins' message after the
    // gift was sent.
    if (balance >= chosen.cost) {
      // Leaving out isCancelled clears the mark of an earlier cancelling, so the alert opens as a
      // question again.
      setAlert({ isOpen: true, gift: chosen });
      return;
    }
    const text = `You require a minimum balance of ${coins(chosen.cost)} to send this gift.`;
    handleAlert?.(true, 'Insufficient Coin Balance', text);
  };

  // Only isOpen changes. The gift and the mark are kept so that the alert doesn't change its words
  // while it goes away.
  const close = () => setAlert({ isOpen: false, gift, isCancelled });

  // The gift comes from the current render, so closing first doesn't lose it. Without an eventId
  // the alert closes and nothing is sent.
  const onSubmit = () => {
    close();
    if (eventId && gift) {
      void props.submitZavuActivities({ eventId, activity: gift.activity, action: 'add' });
    }
  };

  return (
    <WView style={styles.column}>
      {gifts.map((each) => (
        <WTouchable
          key={each.kind}
          dial={5}
          onPress={() => submit(each)}
          accessibilityLabel={`Send a ${each.kind} for ${coins(each.cost)}`}
          style={styles.gift}
        >
          {each.icon}
          <WText type="tag" fontWeight="bold" color={Colors.white}>
            {isLoading ? '... ...' : `${each.cost} coins`}
          </WText>
        </WTouchable>
      ))}
      <CustomAlert
        isModalVisible={isOpen}
        alertType={isCancelled ? AppConstants.REJECTED : gift?.activity}
        description={
          isCancelled
            ? 'GIFT CANCELLED'
            : gift && `Do you wish to gift a ${gift.kind} of ${coins(gift.cost)} for this event?`
        }
        isShowSingleBtn={isCancelled}
        onPressSingleClose={close}
        proceedText="CONFIRM"
        onPressProceed={onSubmit}
        discardTxt="CANCEL"
        OnPressDiscard={() => setAlert({ isOpen: true, gift, isCancelled: true })}
      />
    </WView>
  );
});

const styles = StyleSheet.create({
  column: { gap: Utils.scaleSize(4) },
  gift: { minWidth: 48, minHeight: 44, gap: 2 },
});
