import { useState } from 'react';
import { StyleSheet, Switch } from 'react-native';

import { Utils } from '@/services/utils';
import { AppConstants } from '@/state/constants';
import { CustomAlert } from '@/ui/alerts';
import { Colors } from '@/ui/assets';
import { WRow, WText, WView } from '@/ui/widgets';

/** Browsers give the thumb of a switch that is on a colour of its own. */
const browserThumb = { activeThumbColor: Colors.white };

/** A master agent's switch, which asks before it is turned off. */
export function AllowLine() {
  const [isAllowed, setAllowed] = useState(true);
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
      <Switch
        value={isAllowed}
        onValueChange={(isOn) => (isOn ? setAllowed(true) : setAsking(true))}
        trackColor={{ true: Colors.primary, false: Colors.lightGray }}
        thumbColor={Colors.white}
        {...browserThumb}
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
