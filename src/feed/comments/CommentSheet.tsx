/*
 * Shows the comments on a video in a modal sheet, with a bar for writing one. CommentSheet holds
 * the typed text and the texts being sent; CommentList, inside it, loads the comments into the
 * home slice when it mounts and clears them when it unmounts. After a successful post the video's
 * count in the store goes up, and once that reaches the list as a new video prop, the list loads
 * again. The bar is passed through the list as its child, so it appears under the comments but
 * keeps its state in the sheet.
 */
import { without } from 'es-toolkit/array/without';
import { Component, useState, type PropsWithChildren } from 'react';
import { Image, Keyboard, ScrollView, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { FeedVideo, VideoComment, VideoCreator } from '@/model/records/feed';
import { EnvironmentConfig } from '@/services/config';
import { Utils } from '@/services/utils';
import type { Outcome } from '@/state/requests';
import { homeSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { DIMMED } from '@/ui/alerts';
import { Images, Strings } from '@/ui/assets';
import { Failure, Photo } from '@/ui/cards';
import { BaseModal, circle, WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { CommentBar } from './CommentBar';
import { clearComments, getVideoCommentData, postCommentOnVideo } from './CommentActions';
import { commentAge } from './commentAge';

const connector = connect(
  (state: RootState) => {
    const home = homeSlice.read(state);
    return {
      comments: home[AppConstants.HOME_COMMENT_DATA],
      isLoading: home[AppConstants.HOME_COMMENT_REQUEST_LOADING],
    };
  },
  { clearComments, getVideoCommentData },
);

interface CommentsProps {
  video: FeedVideo;
  onPressCreator: (creator?: VideoCreator) => void;
}

/**
 * Kept here and not in the store, because an empty list alone doesn't say whether there are no
 * comments or the request failed.
 */
interface State {
  hasFailed: boolean;
}

/** Lives as long as the sheet shows. */
class CommentList extends Component<
  PropsWithChildren<CommentsProps> & ConnectedProps<typeof connector>,
  State
> {
  override state: State = { hasFailed: false };

  override componentDidMount() {
    this.load();
  }

  /**
   * Only a change of the count loads again. Comparing whole video objects would also react to
   * changes that have nothing to do with comments.
   */
  override componentDidUpdate({ video: { commentsCount } }: CommentsProps) {
    if (this.props.video.commentsCount !== commentsCount) this.load();
  }

  /**
   * The slice has one list for all videos, so one left behind would appear under the next video
   * that is opened.
   */
  override componentWillUnmount() {
    this.props.clearComments();
  }

  /**
   * Any outcome but an error takes the failure back, so a retry that works removes the card.
   */
  noteOutcome = (outcome: Outcome) => this.setState({ hasFailed: outcome === AppConstants.ERROR });

  /**
   * The video is read from the props at each call, so a retry asks for the one shown now.
   */
  load = () => void this.props.getVideoCommentData(this.props.video.videoId, this.noteOutcome);

  renderCreator() {
    const { video, onPressCreator } = this.props;
    const { name, photo } = video.user_info ?? {};
    return (
      <WRow dial={4} style={styles.line}>
        <Photo uri={photo || EnvironmentConfig.dummyImgUrl} style={styles.creatorPhoto} />
        <WTouchable onPress={() => onPressCreator(video.user_info)} style={styles.texts}>
          <WText type="name">{name}</WText>
          <WText type="note">{Strings.video_creator}</WText>
        </WTouchable>
      </WRow>
    );
  }

  /**
   * The writer comes as a list of which the first entry counts. If it is empty or missing, the
   * dummy picture is shown and the name is left out.
   */
  renderComment = ({ user, comment, time }: VideoComment, index: number) => (
    <WRow key={index} dial={1} style={styles.line}>
      <Photo uri={user?.[0]?.photo || EnvironmentConfig.dummyImgUrl} style={styles.photo} />
      <WView style={styles.texts}>
        <WRow style={styles.head}>
          <WText type="note" style={styles.writer}>
            {user?.[0]?.name}
          </WText>
          <WText type="note" style={styles.age}>{`|  ${commentAge(time)}`}</WText>
        </WRow>
        <WText type="label" lines={0}>
          {comment}
        </WText>
      </WView>
    </WRow>
  );

  renderNothing() {
    // Checked before the invitation to be first, which would be wrong when the comments merely
    // couldn't be loaded.
    if (this.state.hasFailed) return <Failure what="The comments" onRetry={this.load} />;
    return (
      <WText type="label" center style={styles.nothing}>
        {Strings.be_the_first_to_comment}
      </WText>
    );
  }

  override render() {
    const { comments, isLoading } = this.props;
    // The loader is only for an empty list. While comments are loaded again after a post, the old
    // ones and the bar stay, so the input isn't unmounted under the user's fingers.
    if (isLoading && !comments.length) {
      return (
        <WView flex dial={5}>
          <Image source={Images.LoaderImage} accessibilityLabel="Loading" style={styles.loader} />
        </WView>
      );
    }
    return (
      <>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          style={styles.list}
        >
          {this.renderCreator()}
          {comments.map(this.renderComment)}
          {!comments.length && this.renderNothing()}
        </ScrollView>
        {this.props.children}
      </>
    );
  }
}

const Comments = connector(CommentList);

interface CommentSheetProps extends CommentsProps {
  visible: boolean;
  onClose: () => void;
}

/**
 * With null in place of a selector, the sheet gets the action but doesn't subscribe to the store.
 */
const sender = connect(null, { postCommentOnVideo });

/** What people say about a video. */
export const CommentSheet = sender(function CommentSheet({
  visible,
  onClose,
  postCommentOnVideo: post,
  ...props
}: CommentSheetProps & ConnectedProps<typeof sender>) {
  const [text, setText] = useState('');
  // A list, because a second, different comment can be sent before the first has been answered.
  const [sending, setSending] = useState<string[]>([]);
  // A page above hides the sheet without closing it: then the text is there again afterwards.
  if (!visible && text) setText('');

  // The text of this render is kept through the awaits, so the steps after the reply deal with
  // what was sent, whatever has been typed since.
  const send = async () => {
    // The button stays active while sending, so this is what stops a double press from posting the
    // same text twice.
    if (sending.includes(text)) return;
    Keyboard.dismiss();
    setSending((others) => [...others, text]);
    const isSent = await post(props.video.videoId, text);
    // An updater works on the latest list: if "A" and "B" are on their way and "A" is answered,
    // "B" remains. This runs after a refusal too, so the text can be sent again.
    setSending((all) => without(all, text));
    // If "Nice" was sent and the input now says "Nice one", the newer text stays. After a refusal
    // nothing is cleared, so the user needn't write it again.
    if (isSent) setText((newer) => (newer === text ? '' : newer));
  };

  return (
    <BaseModal
      visible={visible}
      modalTitle="Comments"
      onClose={onClose}
      backgroundColor={DIMMED}
      component={
        <Comments {...props}>
          <CommentBar
            text={text}
            onChange={setText}
            isSending={sending.includes(text)}
            onSend={() => void send()}
          />
        </Comments>
      }
    />
  );
});

/**
 * The writer's name may shrink but the age may not, so a long name gives way and the age stays
 * readable.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  line: { gap: Utils.scaleSize(10), padding: Utils.scaleSize(10) },
  creatorPhoto: circle(40),
  photo: circle(30),
  texts: { flex: 1 },
  head: { gap: Utils.scaleSize(6) },
  writer: { flexShrink: 1 },
  age: { flexShrink: 0 },
  nothing: { padding: Utils.scaleSize(24) },
  loader: { width: Utils.scaleSize(50), height: Utils.scaleSize(50) },
});
