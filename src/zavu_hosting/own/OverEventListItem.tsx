/*
 * Shows a past event as a card with its start, its duration and five counts of what viewers gave.
 * The memo wrapper skips drawing a row again while it is given the same event object, so an event
 * must be replaced, not changed in place, for new counts to appear.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { ZavuEvent } from '@/model/records/events';
import { formatSpan } from '@/services/dates';
import { Utils } from '@/services/utils';
import { Images } from '@/ui/assets';
import { WRow, WText, WView } from '@/ui/widgets';

import { EventCard, Label, StartLabels } from './eventParts';

interface ActionLabelProps {
  name: string;
  icon: ReactNode;
  /**
   * Undefined leaves the number blank, both on screen and in the spoken label. A count of 0 is
   * kept and shown as 0.
   */
  count: number | undefined;
}

/**
 * Icon and number are read out as one element, such as "Hearts: 3", since the icon alone has no
 * text.
 */
const ActionLabel = ({ name, icon, count }: ActionLabelProps) => (
  <WView
    dial={5}
    accessible
    accessibilityRole="image"
    accessibilityLabel={`${name}: ${count ?? ''}`}
    style={styles.count}
  >
    {icon}
    <WText type="tag">{count}</WText>
  </WView>
);

/** A past event, with what its viewers gave. */
export const OverEventListItem = memo(({ event }: { event: ZavuEvent }) => (
  <EventCard
    event={event}
    right={
      <WRow style={styles.counts}>
        <ActionLabel name="Wows" icon={Images.WowLargeYellowIcon} count={event.likeCounts} />
        <ActionLabel name="Hearts" icon={Images.HeartSmallIcon} count={event.heartCount} />
        <ActionLabel name="Flowers" icon={Images.FlowerSmallIcon} count={event.flowerCount} />
        <ActionLabel name="Cakes" icon={Images.CakeSmallIcon} count={event.cakeCount} />
        <ActionLabel name="Crackers" icon={Images.CrackerSmallIcon} count={event.crakersCount} />
      </WRow>
    }
  >
    <StartLabels eventTime={event.eventTime} />
    <Label
      icon={Images.TimerSmallIcon}
    >{`Duration: ${formatSpan(event.eventTime, event.eventEndTime, '00:00:00')}`}</Label>
  </EventCard>
));

/**
 * The width of one count, and half that of their block: 2 × 42 = 84 holds two in a row, so five
 * wrap into rows of two, two and one. Change both widths together.
 */
const COUNT = 42;

const styles = StyleSheet.create({
  counts: { flexWrap: 'wrap', width: 2 * COUNT, rowGap: Utils.scaleSize(4) },
  count: { width: COUNT, gap: 2 },
});
