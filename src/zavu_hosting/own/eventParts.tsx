import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { ZavuEvent } from '@/model/records/events';
import { formatDate } from '@/services/dates';
import { Utils } from '@/services/utils';
import { Images } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { WRow, WText, WView } from '@/ui/widgets';

/** An icon and a text on one line. */
export const Label = ({ icon, children }: { icon: ReactNode; children: string }) => (
  <WRow dial={4} style={styles.label}>
    <WView dial={5} style={styles.icon}>
      {icon}
    </WView>
    <WText type="note" lines={2}>
      {children}
    </WText>
  </WRow>
);

/** When an event begins, on the phone's clock. */
export const StartLabels = ({ eventTime }: Pick<ZavuEvent, 'eventTime'>) => (
  <>
    <Label icon={Images.ClockSmallIcon}>{`Time: ${formatDate(eventTime, 'hh:mm A')}`}</Label>
    <Label icon={Images.CalendarSmallIcon}>{`Date: ${formatDate(eventTime, 'MMM, DD')}`}</Label>
  </>
);

/** An own event in a list: its picture, its texts and what stands at the right. */
export const EventCard = ({
  event: { imageLink, title },
  children,
  right,
}: {
  event: ZavuEvent;
  children: ReactNode;
  right: ReactNode;
}) => (
  <WRow dial={4} style={styles.card}>
    <Photo uri={imageLink} style={styles.photo} />
    <WView flex style={styles.texts}>
      <WText type="name" lines={2}>
        {title}
      </WText>
      {children}
    </WView>
    {right}
  </WRow>
);

const styles = StyleSheet.create({
  card: { gap: Utils.scaleSize(10), padding: Utils.scaleSize(12) },
  photo: { width: Utils.scaleSize(70), height: Utils.scaleSize(70), borderRadius: 10 },
  texts: { gap: 4 },
  label: { gap: 6 },
  /** The texts of all lines begin at one place. */
  icon: { width: 16 },
});
