/*
 * Offers a way out of the seller sign-up in a bar with a question and one button. The account's
 * customerListedSeller flag picks the button's label together with the status it publishes. The
 * bar neither logs out nor navigates itself: acting on the status is left to whoever reads it.
 */
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import { signedIn } from '@/state/signedIn';
import type { RootState } from '@/state/store';
import { Colors, Images } from '@/ui/assets';
import { WButton, WRow, WText } from '@/ui/widgets';

import { publish } from './wizardStatus';

/**
 * Selecting just this flag keeps the bar from rendering again when other parts of the account
 * change.
 */
const connector = connect(
  (state: RootState) => ({ customerListedSeller: signedIn(state).customerListedSeller }),
  { publish },
);

/** The way out for those who did not mean to open a shop. */
export const MistakeBar = connector(function MistakeBar(props: ConnectedProps<typeof connector>) {
  // Label and status are chosen as a pair, so the button can't say one thing and publish another.
  // A missing flag counts as false and offers the login as a buyer.
  const wayOut = props.customerListedSeller
    ? { label: AppConstants.LOGOUT, status: AppConstants.LOGOUT }
    : { label: 'LOGIN AS BUYER', status: AppConstants.CANCEL };
  // The text may take as many lines as it needs, so the question is not cut off when the bar is
  // narrow.
  return (
    <WRow dial={4} style={styles.bar}>
      <WRow dial={4} style={styles.question}>
        {Images.ExcalmationBlackBackIcon}
        <WText type="label" lines={0} style={styles.text}>
          Reached here by a mistake?
        </WText>
      </WRow>
      <WButton
        label={wayOut.label}
        onPress={() => props.publish(wayOut.status)}
        containerStyle={styles.button}
      />
    </WRow>
  );
});

/**
 * The basis of 130 decides when the row wraps. At a scale of 1, a bar 320 wide has 296 inside its
 * padding; less 130 and the gap of 6, a button of up to 160 stays beside the question, which grows
 * into what is left.
 */
const styles = StyleSheet.create({
  bar: {
    flexWrap: 'wrap',
    gap: Utils.scaleSize(6),
    paddingVertical: Utils.scaleSize(8),
    paddingHorizontal: Utils.scaleSize(12),
    backgroundColor: Colors.lightPurple2,
  },
  // With large texts, the button has a line of its own.
  question: { flexGrow: 1, flexShrink: 1, flexBasis: 130, gap: Utils.scaleSize(6) },
  text: { flex: 1 },
  button: {
    minHeight: 40,
    paddingHorizontal: 14,
    borderRadius: 20,
    backgroundColor: Colors.red,
  },
});
