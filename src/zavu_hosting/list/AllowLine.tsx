/*
 * Draws a switch that goes on at once but goes off only by way of an alert. Two flags carry this:
 * the value that the switch shows, and whether the question is open.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import { CustomAlert } from '@/ui/alerts';
import { WRow, WSwitch, WText, WView } from '@/ui/widgets';

/** A master agent's switch, which asks before it is turned off. */
export function AllowLine() {
  const [isAllowed, setAllowed] = useState(true);
  // While this is true the switch still shows on, because isAllowed isn't touched until the host
  // proceeds. Discarding the alert clears this flag alone.
  const [isAsking, setAsking] = useState(false);

  const disallow = () => {
    setAllowed(false);
    setAsking(false);
  };

  return (
    <WRow dial={4} style={styles.line}>
      <WText type="name">Event : </WText>
      <WView flex>
        <WText type="body">Allow</WText>
      </WView>
      <WSwitch
        value={isAllowed}
        onValueChange={(isOn) => (isOn ? setAllowed(true) : setAsking(true))}
        accessibilityLabel="Allow events"
      />
      <CustomAlert
        isModalVisible={isAsking}
        title={AppConstants.DISALLOW_EVENTS}
        alertType={AppConstants.DISALLOW_EVENTS}
        onPressProceed={disallow}
        OnPressDiscard={() => setAsking(false)}
      />
    </WRow>
  );
}

const styles = StyleSheet.create({
  line: { gap: 4, minHeight: 48, paddingHorizontal: Utils.scaleSize(16) },
});
