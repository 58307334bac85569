import { Component } from 'react';
import { Image, Keyboard, ScrollView, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { FeedVideo, VideoComment, VideoCreator } from '@/model/records/feed';
import { EnvironmentConfig } from '@/services/config';
import { Utils } from '@/services/utils';
import { homeSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { DIMMED } from '@/ui/alerts';
import { Colors, Images, Strings } from '@/ui/assets';
import { Failure, Photo } from '@/ui/cards';
import {
  BaseModal,
  circle,
  WRow,
  WSpinner,
  WText,
  WTextInput,
  WTouchable,
  WView,
} from '@/ui/widgets';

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
  { clearComments, getVideoCommentData, postCommentOnVideo },
);

interface CommentsProps {
  video: FeedVideo;
  onPressCreator: (creator?: VideoCreator) => void;
}

interface State {
  text: string;
  isSending: boolean;
  hasFailed: boolean;
}

/** Lives as long as the sheet is open. */
class CommentsView extends Component<CommentsProps & ConnectedProps<typeof connector>, State> {
  override state: State = { text: '', isSending: false, hasFailed: false };

  override componentDidMount() {
    void this.load();
  }

  override componentWillUnmount() {
    this.props.clearComments();
  }

  load = async () => {
    const reply = await this.props.getVideoCommentData(this.props.video.videoId);
    this.setState({ hasFailed: !reply });
  };

  write = (text: string) => this.setState({ text });

  send = async () => {
    const { text, isSending } = this.state;
    if (isSending) return;
    Keyboard.dismiss();
    this.setState({ isSending: true });
    const isSent = await this.props.postCommentOnVideo(this.props.video.videoId, text);
    this.setState({ isSending: false });
    // Nothing of this happens once the sheet has closed.
    if (isSent)
      this.setState(
        (now) => (now.text === text ? { text: '' } : null),
        () => void this.load(),
      );
  };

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
    if (this.state.hasFailed)
      return <Failure what="The comments" onRetry={() => void this.load()} />;
    return (
      <WText type="label" center style={styles.nothing}>
        {Strings.be_the_first_to_comment}
      </WText>
    );
  }

  renderBar() {
    const { text, isSending } = this.state;
    return (
      <WRow dial={4} style={styles.bar}>
        <WTextInput
          value={text}
          onChangeText={this.write}
          placeholderName={Strings.comment_placeholder}
          placeholderTextColor={Colors.gray}
          returnKeyType="send"
          onSubmitEditing={() => text && void this.send()}
          inputContainerStyle={styles.input}
        />
        <WTouchable
          dial={5}
          disabled={!text}
          onPress={() => void this.send()}
          accessibilityLabel="Send"
          aria-busy={isSending}
          style={styles.send}
        >
          {isSending ? <WSpinner color={Colors.green} /> : Images.SendIcon}
        </WTouchable>
      </WRow>
    );
  }

  override render() {
    const { comments, isLoading } = this.props;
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
        {this.renderBar()}
      </>
    );
  }
}

const Comments = connector(CommentsView);

interface CommentSheetProps extends CommentsProps {
  visible: boolean;
  onClose: () => void;
}

/** What people say about a video. */
export const CommentSheet = ({ visible, onClose, ...props }: CommentSheetProps) => (
  <BaseModal
    visible={visible}
    modalTitle="Comments"
    onClose={onClose}
    backgroundColor={DIMMED}
    component={<Comments {...props} />}
  />
);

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
  bar: { gap: Utils.scaleSize(6), padding: Utils.scaleSize(10) },
  input: {
    height: 44,
    paddingHorizontal: Utils.scaleSize(14),
    borderWidth: 1,
    borderColor: Colors.tagLightGray,
    borderRadius: 22,
  },
  send: { width: 44, height: 44 },
});
