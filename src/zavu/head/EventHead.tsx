/*
 * Draws the top of an event: the host's photo and name with the title, the button that closes, and
 * a row of pills below. What concerns the host comes through props, while the counters are read
 * from the event slice by a small connected component of their own. Counters can change often
 * during an event, and this way a change draws only the two pills anew and not the whole head.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { Helper } from '@/services/helper';
import { Utils } from '@/services/utils';
import { eventSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Images } from '@/ui/assets';
import { EdgeShade } from '@/ui/cards';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { RoundPhoto } from './RoundPhoto';

interface PillProps {
  icon: ReactElement;
  text: string | number;
  label?: string;
  color?: string;
}

/**
 * A pill with a label is announced as one image with that label, so 1500 viewers are read as "1500
 * viewers" whatever short form is drawn. Without a label, as for "ZAVU", the text itself is what
 * can be read.
 */
const Pill = ({ icon, text, label, color = 'rgba(0, 0, 0, 0.5)' }: PillProps) => (
  <WRow
    dial={5}
    accessible
    accessibilityRole={label ? 'image' : undefined}
    accessibilityLabel={label}
    backgroundColor={color}
    style={styles.pill}
  >
    {icon}
    <WText type="tag" color={Colors.white}>
      {text}
    </WText>
  </WRow>
);

/**
 * Counts that are not known yet are shown as 0. The result is a new object each time, but
 * `connect` compares its fields, so other changes in the slice draw nothing anew.
 */
const connector = connect((state: RootState) => {
  const event = eventSlice.read(state);
  return {
    viewers: event[AppConstants.EVENT_VIEWER_COUNT] ?? 0,
    wows: event[AppConstants.EVENT_WOW_COUNT] ?? 0,
  };
});

const Counters = connector(({ viewers, wows }: ConnectedProps<typeof connector>) => (
  <>
    <Pill icon={Images.EyeIcon} text={Helper.convertCounts(viewers)} label={`${viewers} viewers`} />
    <Pill icon={Images.WowYellowIcon} text={Helper.convertCounts(wows)} label={`${wows} wows`} />
  </>
));

interface EventHeadProps {
  photo?: string;
  name: string;
  title?: string;
  /**
   * Without it the host's line is drawn all the same, but can't be pressed.
   */
  onPressHost?: () => void;
  onClose: () => void;
}

/** Whose event it is, how many people watch it, and the way out. */
export const EventHead = ({ photo, name, title, onPressHost, onClose }: EventHeadProps) => (
  <WView style={styles.head}>
    <EdgeShade edge="head" />
    <WRow dial={4} style={styles.line}>
      <WTouchable
        flex
        disabled={!onPressHost}
        onPress={onPressHost}
        accessibilityLabel={`Host: ${name}`}
      >
        <WRow dial={4} style={styles.line}>
          <RoundPhoto uri={photo} name={name} size={35} />
          <WView flex>
            <WText type="name" color={Colors.white}>
              {name}
            </WText>
            <WText type="tag" color={Colors.white}>
              {title}
            </WText>
          </WView>
        </WRow>
      </WTouchable>
      <WTouchable dial={5} onPress={onClose} accessibilityLabel="Close" style={styles.close}>
        {Images.CloseIcon}
      </WTouchable>
    </WRow>
    <WRow dial={4} style={styles.line}>
      <Pill icon={Images.ToviIconWhite} text="ZAVU" color={Colors.red} />
      <Counters />
    </WRow>
  </WView>
);

const styles = StyleSheet.create({
  head: { gap: Utils.scaleSize(6), padding: Utils.scaleSize(8) },
  line: { gap: Utils.scaleSize(8) },
  pill: {
    gap: Utils.scaleSize(4),
    paddingHorizontal: Utils.scaleSize(8),
    paddingVertical: Utils.scaleSize(4),
    borderRadius: Utils.scaleSize(10),
  },
  close: { width: 40, height: 40 },
});
