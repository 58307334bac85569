/*
 * Draws one way of earning coins: a picture, a text, a note chosen by the activity's type, and the
 * waiting coins with a button to collect them. Whether any coins wait is worked out once and
 * drives the badge, the button's colours and its disabled state, so these can't contradict each
 * other.
 */
import { StyleSheet, type DimensionValue } from 'react-native';

import type { CoinActivity } from '@/model/records/rewards';
import { EnvironmentConfig } from '@/services/config';
import { Utils } from '@/services/utils';
import { Colors, textSize } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { circle, WButton, WRow, WText, WView } from '@/ui/widgets';

import { CoinAmount } from '../parts/CoinAmount';

interface EarnCardProps {
  activity: CoinActivity;
  onCollect: () => void;
}

/** How much of the day's most is earned. */
function Progress({ coinConsumed = 0, MaxLimit = 0 }: CoinActivity) {
  // Without a limit above 0 the share is 0, which avoids a division by zero. The cap at 1 keeps
  // the bar inside its track: 30 of 50 gives 0.6 and a width of 60%, while 70 of 50 stays at 100%.
  const share = MaxLimit > 0 ? Math.min(coinConsumed / MaxLimit, 1) : 0;
  const width: DimensionValue = `${share * 100}%`;
  return (
    <>
      <WText type="note">
        {coinConsumed}/{MaxLimit}
      </WText>
      <WView style={styles.track}>
        <WView style={[styles.fill, { width }]} />
      </WView>
    </>
  );
}

/**
 * Picks the note by type. A time limit that is missing or empty shows as zeros, and noLimit has no
 * note at all. A type that isn't named here falls through to the progress bar, so a new kind
 * without a limit needs a case of its own.
 */
function Progression(activity: CoinActivity) {
  switch (activity.type) {
    case 'oneTime':
      return (
        <WText type="note" lines={2}>
          On 1st log-in/sign up
        </WText>
      );
    case 'dailyNoLimit':
      return <WText type="note">{activity.timeLimit || '00:00:00'}</WText>;
    case 'noLimit':
      return null;
    default:
      return <Progress {...activity} />;
  }
}

/** A way of earning coins, with those that wait to be collected. */
export function EarnCard({ activity, onCollect }: EarnCardProps) {
  const { icon, text, totalAmount = 0 } = activity;
  // Number() lets a numeric string count as well: '5' is waiting. Null turns into 0 and other text
  // into NaN, and since NaN > 0 is false, both leave the button disabled.
  const isWaiting = Number(totalAmount) > 0;
  return (
    <WRow dial={4} style={styles.row}>
      <WView
        dial={5}
        backgroundColor={isWaiting ? Colors.primary : Colors.orderExpiredGrayColor}
        style={styles.badge}
      >
        <Photo uri={icon || EnvironmentConfig.dummyImgUrl} style={styles.icon} />
      </WView>
      <WView flex style={styles.texts}>
        <WText type="name" lines={2}>
          {text}
        </WText>
        <Progression {...activity} />
      </WView>
      <WView dial={5} style={styles.side}>
        <CoinAmount coins={totalAmount} />
        <WButton
          label="COLLECT"
          disabled={!isWaiting}
          onPress={onCollect}
          fontSize={textSize(12)}
          color={isWaiting ? Colors.black : Colors.white}
          containerStyle={[
            styles.button,
            { backgroundColor: isWaiting ? Colors.green : Colors.orderExpiredGrayColor },
          ]}
        />
      </WView>
    </WRow>
  );
}

/**
 * The track's fixed height is what the fill's 100% refers to. The fill has no width here because
 * Progress adds it at each render.
 */
const styles = StyleSheet.create({
  row: {
    gap: Utils.scaleSize(12),
    paddingHorizontal: Utils.scaleSize(14),
    paddingVertical: Utils.scaleSize(10),
  },
  badge: circle(50),
  icon: circle(40),
  texts: { gap: Utils.scaleSize(3) },
  track: {
    width: '80%',
    height: 5,
    overflow: 'hidden',
    borderRadius: 3,
    backgroundColor: Colors.lighterGray,
  },
  fill: { height: '100%', borderRadius: 3, backgroundColor: Colors.green },
  side: { gap: Utils.scaleSize(4), minWidth: Utils.scaleSize(90) },
  button: { minHeight: 36, paddingHorizontal: Utils.scaleSize(12), borderRadius: 18 },
});
