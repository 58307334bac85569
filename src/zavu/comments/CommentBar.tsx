/*
 * Draws the line in which a person writes a comment, with a send button and the buttons that the
 * caller puts beside it. The text lives in the event slice, not in the component: each change is
 * dispatched, and the field shows what the store gives back. The keyboard's send key and the
 * button share one `send`, which either refuses or starts the thunk that posts the text and then
 * empties the field.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import { eventSlice, updateEventUIConstraints } from '@/state/slices';
import type { AppThunk, RootState } from '@/state/store';
import { Colors, Images } from '@/ui/assets';
import { WRow, WSpinner, WTextInput, WTouchable } from '@/ui/widgets';

import { postZavuComments } from '../EngagementActions';

const typed = (state: RootState) => eventSlice.read(state)[AppConstants.EVENT_ZAVU_COMMENT];

/**
 * Only sets the status; whoever watches this field of the slice has to show the message.
 */
const complain = () =>
  updateEventUIConstraints({
    [AppConstants.EVENT_ZAVU_COMMENT_POST_REQUEST_STATUS]: {
      status: AppConstants.ERROR,
      message: 'Please enter comment first!',
    },
  });

const onPostComment = (text: string) =>
  updateEventUIConstraints({ [AppConstants.EVENT_ZAVU_COMMENT]: text });

/** The text stays until it is sent, and longer if it was changed meanwhile. */
const onSendComment =
  (eventId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Remembered for the comparison after the request. If "hi" is sent and the person makes it "hi
    // all" meanwhile, the two differ and "hi all" stays in the field.
    const text = typed(getState());
    // Text of nothing but blanks counts as empty, and no request is made for it.
    if (!text.trim()) return void dispatch(complain());
    const isSent = await dispatch(postZavuComments(eventId));
    if (isSent && typed(getState()) === text) dispatch(onPostComment(''));
  };

const connector = connect(
  (state: RootState) => ({
    text: typed(state),
    isSending: eventSlice.read(state)[AppConstants.EVENT_ZAVU_COMMENT_POST_REQUEST_LOADING],
  }),
  { onPostComment, onSendComment },
);

interface CommentBarProps extends ConnectedProps<typeof connector> {
  eventId: string;
  /** Takes the place of sending, for who may not write. */
  onRefuse?: () => void;
  /** The buttons beside the comment. */
  children?: ReactNode;
}

/** Writes to everybody at the event. The comment appears once the servers hand it out. */
export const CommentBar = connector(function CommentBar({
  eventId,
  text,
  isSending,
  onRefuse,
  children,
  ...props
}: CommentBarProps) {
  const send = () => {
    // The button can still be pressed while its spinner turns, so without this line a second press
    // would post the same text again.
    if (isSending) return;
    if (onRefuse) onRefuse();
    else void props.onSendComment(eventId);
  };

  return (
    <WRow dial={4} style={styles.bar}>
      <WTextInput
        value={text}
        onChangeText={props.onPostComment}
        placeholderName="Type something"
        placeholderTextColor={Colors.gray}
        returnKeyType="send"
        submitBehavior="submit"
        onSubmitEditing={send}
        inputContainerStyle={styles.input}
      />
      <WTouchable
        dial={5}
        onPress={send}
        accessibilityLabel="Send"
        aria-busy={isSending}
        style={styles.send}
      >
        {isSending ? <WSpinner /> : Images.SendWhiteIcon}
      </WTouchable>
      {children}
    </WRow>
  );
});

const styles = StyleSheet.create({
  bar: { gap: Utils.scaleSize(4), padding: 8, backgroundColor: Colors.primary },
  input: {
    height: 40,
    paddingHorizontal: Utils.scaleSize(4),
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
  send: { width: 40, height: 40 },
});
