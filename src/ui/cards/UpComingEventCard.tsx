/*
 * Draws a live event as a picture with texts on it and a line about its owner below. `isZavuEvent`
 * chooses between two looks: a running event gets a badge and its viewer count at the top, another
 * one gets its starting time at the foot. `UpComingEventCard` hands all its props to the small
 * parts, and each takes what it needs. The layers rely on their order: photo first, then `Shade`,
 * then the texts, since later siblings are painted over earlier ones.
 */
import { StyleSheet } from 'react-native';

import { firstLetter } from '@/platform/firstLetter';
import { formatDate } from '@/services/dates';
import { Utils } from '@/services/utils';
import { Colors, Images, textSize } from '@/ui/assets';
import { circle, WRow, WText, WView } from '@/ui/widgets';

import { Photo } from './Photo';
import { Shade } from './Shade';

/**
 * Shared by the card and its parts, so a new prop reaches them without further wiring. The card
 * takes no press handler; its holder has to deal with presses.
 */
interface UpComingEventCardProps {
  eventName?: string;
  imageLink?: string;
  /** The event is running: its viewers show in place of its time. */
  isZavuEvent?: boolean;
  /**
   * Shown as it comes, without shortening. Only a missing value becomes 0; null or an empty string
   * isn't replaced by the default.
   */
  views_counts?: number | string;
  /**
   * Used only while the event isn't running.
   */
  eventTime?: string;
  /** An event that takes place "once" shows its date too. */
  sessionType?: string;
  /**
   * Without it, the first letter of the owner's name stands in the same circle.
   */
  userImg?: string;
  eventOwnerName?: string;
}

/**
 * Rendered only for a running event. The two chips are pushed to opposite sides, and the first
 * one's red overrides the dark see-through ground that they share.
 */
const RunningMarks = ({ views_counts = 0 }: UpComingEventCardProps) => (
  <WRow spaceBetween style={styles.chips}>
    <WRow dial={5} style={[styles.chip, styles.zavu]}>
      {Images.ToviIconWhite}
      <WText type="tag" fontSize={textSize(9)} color={Colors.white}>
        ZAVU
      </WText>
    </WRow>
    <WRow dial={5} style={styles.chip}>
      {Images.EyeIcon}
      <WText type="tag" fontSize={textSize(9)} color={Colors.white}>
        {views_counts}
      </WText>
    </WRow>
  </WRow>
);

/**
 * Writes when the event begins, in yellow on the darkened picture.
 */
function StartLine({ eventTime, sessionType }: UpComingEventCardProps) {
  // The comparison is exact: "once" gives a time with its date, while another value, or none,
  // gives the time alone, such as "6:30 PM". An empty result leaves the line without its "On"
  // wording instead of showing it with nothing behind.
  const start = formatDate(eventTime, sessionType === 'once' ? 'h:mm A, DD-MMM-YYYY' : 'h:mm A');
  return (
    <WText type="tag" fontSize={textSize(8.5)} lines={2} color={Colors.yellowText}>
      {start && `Riri On - ${start}`}
    </WText>
  );
}

/**
 * The default name keeps `firstLetter` from receiving undefined; with no picture and no name, its
 * argument is an empty string. Photo and letter share one style, so the row measures the same in
 * both cases.
 */
const Owner = ({ userImg, eventOwnerName = '' }: UpComingEventCardProps) => (
  <WRow dial={4} style={styles.owner}>
    {userImg ? (
      <Photo uri={userImg} style={styles.avatar} />
    ) : (
      <WView dial={5} style={styles.avatar}>
        <WText type="label">{firstLetter(eventOwnerName).toUpperCase()}</WText>
      </WView>
    )}
    <WText type="tag" style={styles.ownerName}>
      {eventOwnerName}
    </WText>
  </WRow>
);

/** A live event, running or to come. It fills the box that it is placed in. */
export const UpComingEventCard = (props: UpComingEventCardProps) => (
  <WView flex style={styles.card}>
    <WView flex style={styles.band}>
      <Photo uri={props.imageLink} style={StyleSheet.absoluteFill} />
      <Shade />
      {props.isZavuEvent && <RunningMarks {...props} />}
      <WView style={styles.foot}>
        {!!props.eventName && (
          <WText type="name" fontSize={textSize(12)} lines={2} color={Colors.white}>
            {props.eventName.toUpperCase()}
          </WText>
        )}
        {!props.isZavuEvent && <StartLine {...props} />}
      </WView>
    </WView>
    <Owner {...props} />
  </WView>
);

/**
 * `marginTop: 'auto'` pushes the foot to the bottom of the picture even when no chips stand above
 * it. The band hides its overflow so that the photo and the shade, which are laid out absolutely,
 * follow its round corners. The owner's name may shrink, so a long one gives way and doesn't push
 * past the card.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: Utils.scaleSize(10), backgroundColor: Colors.white },
  band: { overflow: 'hidden', borderRadius: Utils.scaleSize(10) },
  chips: { padding: Utils.scaleSize(6) },
  chip: {
    gap: Utils.scaleSize(4),
    paddingHorizontal: Utils.scaleSize(6),
    paddingVertical: Utils.scaleSize(3),
    borderRadius: Utils.scaleSize(10),
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  zavu: { backgroundColor: Colors.red },
  foot: { marginTop: 'auto', padding: Utils.scaleSize(6), gap: Utils.scaleSize(2) },
  owner: { gap: Utils.scaleSize(6), padding: Utils.scaleSize(6) },
  avatar: {
    ...circle(24),
    backgroundColor: Colors.lightGray,
  },
  ownerName: { flexShrink: 1 },
});
