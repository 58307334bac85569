/*
 * Asks where the seller heard of the app, with chips for the options from the settings and a text
 * field if the answer is "Others". Both answers are read from the wizard's slice and written
 * straight back to it, without the surrounding form. They are not among the values that
 * findPickupErrors checks, so an open question does not hold the tab back.
 */
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { optionsOf } from '@/services/options';
import { defineForm } from '@/state/forms';
import { sellerProfileLoginSlice, settingsSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Images } from '@/ui/assets';
import { TextField } from '@/ui/forms';
import { WRow, WText } from '@/ui/widgets';

import { ChoiceChips } from '../ChoiceChips';

/**
 * Serves as the visible heading and as the accessibility label of the chips.
 */
const QUESTION = 'How did you hear about us ?';

/** The option that asks for an answer of one's own. */
const OTHERS = 'Others';

/**
 * Defined apart from pickupForm, which keeps these two answers out of its checks.
 */
const answers = defineForm(sellerProfileLoginSlice, {
  option: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_HEAR_ABOUT_US,
  ownText: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_HEAR_ABOUT_US_TEXT,
});

/**
 * The settings may lack the list. The empty one then leaves the heading without chips.
 */
const connector = connect(
  (state: RootState) => ({
    ...answers.read(state),
    hearAboutUsOptions:
      settingsSlice.read(state)[AppConstants.SETTINGS_DATA].hearAboutUsOptions ?? [],
  }),
  { write: answers.write },
);

export const HearAboutUs = connector(function HearAboutUs({
  option: chosen,
  ownText,
  hearAboutUsOptions,
  write,
}: ConnectedProps<typeof connector>) {
  // The text field depends on an exact match with "Others", capital included. A settings option
  // spelled otherwise would be an ordinary chip.
  return (
    <>
      <WRow dial={4} style={styles.heading}>
        <WText type="name">{QUESTION}</WText>
        {Images.RewardDownArrowIcon}
      </WRow>
      <ChoiceChips
        label={QUESTION}
        options={optionsOf(hearAboutUsOptions)}
        value={chosen}
        onChange={(option) => write({ option })}
      />
      {chosen === OTHERS && (
        <TextField
          value={ownText}
          onChange={(text) => write({ ownText: text })}
          is_icon={false}
          placeholder="e.g : linkedIn, twitter, etc"
          label="Where else"
          maxLength={20}
          returnKeyType="done"
        />
      )}
    </>
  );
});

const styles = StyleSheet.create({ heading: { gap: 6 } });
