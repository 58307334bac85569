/*
 * Shows an upcoming event with a start button, an edit link and a share link. Whether the event is
 * due decides the button's colour, what a press does and whether Edit is there. That answer
 * depends on the clock as well as on the event, so useIsDue keeps asking isDue on a timer and
 * draws the row again when it changes.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import type { ZavuEvent } from '@/model/records/events';
import { textSize, Colors, Images, inkOn } from '@/ui/assets';
import { Utils } from '@/services/utils';
import { WButton, WRow, WText, WTouchable, WView } from '@/ui/widgets';
import { shareEventLink } from '@/zavu/shareEvent';

import { isDue } from '../eventTimes';
import { EventCard, StartLabels } from './eventParts';

interface UpcomingEventListItemProps {
  event: ZavuEvent;
  onGoZavu: (event: ZavuEvent) => void;
  onEdit: (event: ZavuEvent) => void;
  /** The event can't be started yet, or not any more. */
  handleDisableButtonAlert: () => void;
}

/** Its time comes, and is over, while the list is open. */
function useIsDue(event: ZavuEvent) {
  // Worked out for the first render already, so a due event doesn't flash up grey.
  const [isNowDue, setNowDue] = useState(() => isDue(event));
  useEffect(() => {
    const check = () => setNowDue(isDue(event));
    // Asks at once when the row is given another event, instead of showing the old answer until
    // the first tick.
    check();
    // The answer can lag by up to five seconds: an event that falls due two seconds after a check
    // turns red three seconds later. Ticks that bring the same answer change nothing on screen.
    const timer = setInterval(check, 5000);
    // Each mounted row has its own timer. Without this, it would go on after the row is gone, and
    // a new one would be added for each new event object.
    return () => clearInterval(timer);
  }, [event]);
  return isNowDue;
}

/** An event that its host can start when its time has come, and change before. */
export function UpcomingEventListItem({
  event,
  onGoZavu,
  onEdit,
  handleDisableButtonAlert,
}: UpcomingEventListItemProps) {
  const canStart = useIsDue(event);
  // Grey only looks disabled. The button still takes presses, so that a host who is too early gets
  // the alert rather than no response. The text colour is derived from this ground by inkOn.
  const ground = canStart ? Colors.red : Colors.signUpStepsGrayColor;
  return (
    <EventCard
      event={event}
      right={
        <WView style={styles.actions}>
          <WButton
            label="START NOW"
            fontSize={textSize(10)}
            onPress={() => (canStart ? onGoZavu(event) : handleDisableButtonAlert())}
            color={inkOn(ground)}
            containerStyle={[styles.start, { backgroundColor: ground }]}
          />
          <WRow dial={6}>
            {!canStart && (
              <WTouchable dial={5} onPress={() => onEdit(event)} style={styles.link}>
                <WText type="tag" color={Colors.primary} style={styles.underlined}>
                  Edit
                </WText>
              </WTouchable>
            )}
            <WTouchable
              dial={5}
              onPress={() => void shareEventLink(event._id)}
              accessibilityLabel="Share"
              style={styles.link}
            >
              {Images.SharePrimaryIcon}
            </WTouchable>
          </WRow>
        </WView>
      }
    >
      <StartLabels eventTime={event.eventTime} />
    </EventCard>
  );
}

const styles = StyleSheet.create({
  actions: { alignItems: 'flex-end' },
  start: {
    minHeight: 40,
    paddingHorizontal: Utils.scaleSize(10),
    borderRadius: 10,
  },
  link: { minWidth: 40, height: 40 },
  underlined: { textDecorationLine: 'underline' },
});
