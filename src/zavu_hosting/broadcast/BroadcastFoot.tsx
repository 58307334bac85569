/*
 * Draws the lower part of the host's page: one start button off air, and on air the comments, the
 * bar with the end button, and a row for refreshing. It holds no state of its own. Both the start
 * and the end button call `toggleZavu`, and the parent decides whether that goes live or asks to
 * end.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, textSize } from '@/ui/assets';
import { EdgeShade } from '@/ui/cards';
import { MainButton, WButton, WRow, WText, WView } from '@/ui/widgets';
import { ZavuCommentSection } from '@/zavu';
import { CommentBar } from '@/zavu/comments/CommentBar';

interface BroadcastFootProps {
  eventId: string;
  isZavu: boolean;
  /** The event starts or ends. */
  isLoading: boolean;
  /**
   * True for the two seconds in which the parent has the picture taken down. Its whole refresh
   * takes longer, and it ignores further calls until that is over.
   */
  isRefreshing: boolean;
  toggleZavu: () => void;
  /**
   * The parent asks the host to confirm before it reloads anything.
   */
  onRefresh: () => void;
}

/** The host's button to start and to end the event and, on air, what the viewers write. */
export function BroadcastFoot(props: BroadcastFootProps) {
  const { eventId, isZavu, isLoading, isRefreshing, toggleZavu, onRefresh } = props;
  if (!isZavu) {
    return (
      <WView style={styles.start}>
        <MainButton
          label="GO ZAVU"
          color={Colors.orangeNew}
          isLoading={isLoading}
          onPress={toggleZavu}
        />
      </WView>
    );
  }
  return (
    <WView style={styles.foot}>
      <EdgeShade edge="foot" />
      <ZavuCommentSection />
      <CommentBar eventId={eventId}>
        <WButton
          label="END STREAM"
          fontSize={textSize(11)}
          isLoading={isLoading}
          onPress={toggleZavu}
          containerStyle={styles.end}
        />
      </CommentBar>
      <WRow dial={4} backgroundColor={Colors.white} style={styles.refresh}>
        <WView flex>
          <WText type="tag" lines={0}>
            In case you face any audio or video issues, kindly refresh your screen.
          </WText>
        </WView>
        <WButton
          label="REFRESH"
          fontSize={textSize(11)}
          isLoading={isRefreshing}
          disabled={isRefreshing}
          onPress={onRefresh}
          containerStyle={styles.refreshButton}
        />
      </WRow>
    </WView>
  );
}

/**
 * Spread into the styles of both small buttons, which add just their colours, so a change here
 * alters the two alike.
 */
const button = {
  minWidth: Utils.scaleSize(84),
  height: 40,
  paddingHorizontal: Utils.scaleSize(8),
  borderRadius: Utils.scaleSize(8),
};

/**
 * The automatic top margin pushes either form to the bottom of the page. On air, `flexShrink` lets
 * the foot give way when room is short, as with an open keyboard.
 */
const styles = StyleSheet.create({
  start: { marginTop: 'auto', padding: Utils.scaleSize(20) },
  foot: { flexShrink: 1, marginTop: 'auto' },
  end: { ...button, backgroundColor: Colors.redReal },
  refresh: { gap: Utils.scaleSize(8), padding: 8 },
  refreshButton: { ...button, backgroundColor: Colors.greenReal },
});
