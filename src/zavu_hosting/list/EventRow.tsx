/*
 * Draws an event in two ways: as a row of the host's list, and as the picture and texts of the
 * question asked before deletion. A missing title reads 'Untitled event' in the row, while the
 * question leaves it out. The question takes its day from storedDay and the row from eventTime, so
 * a change to one date doesn't reach the other.
 */
import { StyleSheet } from 'react-native';

import type { ZavuEvent } from '@/model/records/events';
import { formatDate } from '@/services/dates';
import { Utils } from '@/services/utils';
import { Images } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { ListRow } from '@/ui/lists';
import { WRow, WText, WView } from '@/ui/widgets';

import { clockTime, storedDay } from '../eventTimes';

interface EventRowProps {
  event: ZavuEvent;
  onPress: () => void;
}

/**
 * The date stands only beside an event whose sessionType is 'once'; others show just their clock
 * time. With 'DD-MM-YYYY', the fifth of March 2030 reads 05-03-2030.
 */
export const EventRow = ({ event, onPress }: EventRowProps) => (
  <ListRow onPress={onPress}>
    <Photo uri={event.imageLink} style={styles.photo} />
    <WView flex style={styles.texts}>
      <WText type="name" lines={2}>
        {event.title || 'Untitled event'}
      </WText>
      <WRow dial={4} style={styles.times}>
        {Images.AlarmIcon}
        <WText type="note">{clockTime(event.startTime)}</WText>
        {event.sessionType === 'once' && (
          <>
            {Images.CalenderSmallIcon}
            <WText type="note">{formatDate(event.eventTime, 'DD-MM-YYYY')}</WText>
          </>
        )}
      </WRow>
    </WView>
    {Images.RightArrowIcon}
  </ListRow>
);

/** What is asked before an event is deleted. */
export const EventToDelete = ({ event }: { event: Partial<ZavuEvent> }) => (
  <WView dial={5} style={styles.question}>
    <Photo uri={event.imageLink} style={styles.picture} />
    {!!event.title && (
      <WText type="title" center lines={3}>
        {event.title}
      </WText>
    )}
    <WText type="body" center lines={0}>
      {formatDate(storedDay(event), 'MMMM, DD, YYYY')}, {clockTime(event.startTime, 'hh:mm, a')}
    </WText>
    <WText type="heading" center lines={0} accessibilityRole="header">
      DELETE THIS EVENT?
    </WText>
  </WView>
);

const styles = StyleSheet.create({
  photo: { width: 64, height: 64, borderRadius: 10 },
  texts: { gap: 4 },
  times: { gap: 6 },
  question: { gap: Utils.scaleSize(8) },
  picture: { width: Utils.scaleSize(110), height: Utils.scaleSize(110), borderRadius: 12 },
});
