/*
 * Asks about the connection time and again, and turns a changed answer into a coloured strip and a
 * call to the parent. One effect holds the whole loop: an answer goes through `announce`, which
 * drops it if nothing changed, and then the next question is planned. Questions therefore never
 * overlap, however slow an answer is.
 */
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { isConnected } from '@/platform/network/network';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { WText, WView } from '@/ui/widgets';

interface ConnectionInfoProps {
  onConnectionStatusChange?: (isOnline: boolean) => void;
}

const ASK_EVERY = 1000;
const BACK_ONLINE_TIME = 4000;

const messages = {
  offline: { text: 'No Connection', color: Colors.redReal },
  online: { text: 'Back Online', color: Colors.greenReal },
};

/** A strip at the foot of the app, while the phone is offline and for a moment after. */
export function ConnectionInfo({ onConnectionStatusChange }: ConnectionInfoProps) {
  const [shown, setShown] = useState<keyof typeof messages>();
  // Calls the parent's latest callback, though the effect runs once and doesn't list it.
  const report = useEffectEvent((isOnline: boolean) => onConnectionStatusChange?.(isOnline));
  const bottom = useContext(SafeAreaInsetsContext)?.bottom;

  useEffect(() => {
    // Taken for granted at the start: a first answer of online shows nothing, while offline counts
    // as a change.
    let wasOnline = true;
    let isMounted = true;
    let next: ReturnType<typeof setTimeout>;
    let hiding: ReturnType<typeof setTimeout>;

    const announce = (isOnline: boolean) => {
      if (!isMounted || isOnline === wasOnline) return;
      wasOnline = isOnline;
      // A connection lost again within the 4 seconds would otherwise have its new strip hidden by
      // the old timer.
      clearTimeout(hiding);
      if (isOnline) hiding = setTimeout(() => setShown(undefined), BACK_ONLINE_TIME);
      setShown(isOnline ? 'online' : 'offline');
      report(isOnline);
    };
    const ask = async () => {
      // A question that fails tells nothing about the connection.
      await isConnected().then(announce, () => undefined);
      // `clearTimeout` can't stop a question that is already on its way, so its end must not plan
      // another after unmounting.
      if (isMounted) next = setTimeout(ask, ASK_EVERY);
    };
    next = setTimeout(ask, ASK_EVERY);

    return () => {
      isMounted = false;
      clearTimeout(next);
      clearTimeout(hiding);
    };
  }, []);

  if (!shown) return null;
  const { text, color } = messages[shown];
  return (
    <WView
      dial={5}
      accessibilityLiveRegion="polite"
      style={[styles.strip, { backgroundColor: color, paddingBottom: bottom }]}
    >
      <WText type="label" style={styles.text}>
        {text}
      </WText>
    </WView>
  );
}

const styles = StyleSheet.create({
  strip: { width: '100%' },
  text: { paddingVertical: Utils.scaleSize(5), color: Colors.white },
});
