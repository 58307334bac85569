import { memo } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import type { ZavuComment } from '@/model/records/events';
import { Utils } from '@/services/utils';
import type { RootState } from '@/state/store';
import { Colors } from '@/ui/assets';
import { WRow, WSpinner, WText, WView } from '@/ui/widgets';

import { zavuComments } from '../EngagementActions';
import { RoundPhoto } from '../head/RoundPhoto';

/** Hosts comment under the name and picture that they gave for the event. */
function writerOf({ userId = {}, eventId = {} }: ZavuComment) {
  const isHost = userId._id !== undefined && userId._id === eventId.uId;
  return isHost
    ? { name: eventId.hostName, photo: eventId.hostImage }
    : { name: userId.name, photo: userId.photo };
}

const Comment = memo(function Comment({ comment }: { comment: ZavuComment }) {
  const { name, photo } = writerOf(comment);
  return (
    <WRow dial={1} style={styles.comment}>
      <RoundPhoto uri={photo} name={name} size={25} />
      <WView flex>
        <WText type="tag" color={Colors.white}>
          {name}
        </WText>
        <WText type="label" lines={0} color={Colors.white}>
          {comment.comment}
        </WText>
      </WView>
    </WRow>
  );
});

const renderComment = ({ item }: { item: ZavuComment }) => <Comment comment={item} />;

const keyOf = ({ _id }: ZavuComment) => _id;

/** The newest stays in view, unless the person reads older ones. */
const KEEP_PLACE = { minIndexForVisible: 0, autoscrollToTopThreshold: 20 };

const connector = connect(
  (state: RootState) => {
    const { rows, isLoading, isLoadingMore } = zavuComments.view(state);
    return { comments: rows, isLoading: isLoading || isLoadingMore };
  },
  { loadMore: zavuComments.loadMore },
);

interface ZavuCommentSectionProps extends ConnectedProps<typeof connector> {
  scrollable?: boolean;
}

/** What people say at the event, over its picture: the newest below, older ones above. */
export const ZavuCommentSection = connector(function ZavuCommentSection({
  comments,
  isLoading,
  scrollable = true,
  loadMore,
}: ZavuCommentSectionProps) {
  return (
    <WView style={styles.panel}>
      <FlatList
        inverted
        data={comments}
        renderItem={renderComment}
        keyExtractor={keyOf}
        // The panel shows three or four; more would be drawn anew with each that comes.
        initialNumToRender={6}
        windowSize={5}
        scrollEnabled={scrollable}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        maintainVisibleContentPosition={KEEP_PLACE}
        onEndReachedThreshold={0.7}
        onEndReached={() => void loadMore()}
        ListFooterComponent={isLoading ? <WSpinner /> : null}
      />
    </WView>
  );
});

const styles = StyleSheet.create({
  /** Gives way to the keyboard, and on phones held sideways. */
  panel: {
    flexShrink: 1,
    height: Utils.scaleSize(150),
    padding: Utils.scaleSize(10),
    paddingBottom: 0,
  },
  comment: { gap: Utils.scaleSize(8), paddingBottom: Utils.scaleSize(8) },
});
