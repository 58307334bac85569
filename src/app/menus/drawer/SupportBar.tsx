/*
 * Offers a phone call and a WhatsApp message to the support, with both numbers read from the
 * settings in the store. The caller supplies the sender's name and the call button's colour, so
 * seller and buyer menus share one bar.
 */
import { StyleSheet, type ColorValue } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { dialPhoneCall, openWhatsApp } from '@/services/contact';
import { Utils } from '@/services/utils';
import { settingsSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Images, textSize } from '@/ui/assets';
import { WRow, WText, WTouchable } from '@/ui/widgets';

const connector = connect((state: RootState) => ({
  settings: settingsSlice.read(state)[AppConstants.SETTINGS_DATA],
}));

interface SupportBarProps extends ConnectedProps<typeof connector> {
  /** Who writes to the support, such as "Buyer Meera". */
  sender: string;
  callColor: ColorValue;
}

/** Calls the operator's support, or writes to it. */
export const SupportBar = connector(function SupportBar(props: SupportBarProps) {
  // An absent phone number becomes an empty string for both the label and the call; an absent
  // WhatsApp number is passed on as undefined.
  const { supportCenterNumber = '', supportCenterWhatsAppNumber } = props.settings;

  const write = () => {
    const text = `Hello! I am Tovi ${props.sender}. I have a problem.`;
    void openWhatsApp({ text, phone: supportCenterWhatsAppNumber });
  };

  return (
    <WRow style={styles.bar}>
      <WTouchable
        dial={5}
        flex
        backgroundColor={props.callColor}
        onPress={() => void dialPhoneCall(supportCenterNumber)}
        style={styles.button}
      >
        <WRow dial={5} style={styles.label}>
          {Images.PhoneCallWhiteIcon}
          <WText type="tag" lines={2} color={Colors.white} style={styles.text}>
            {supportCenterNumber}
          </WText>
        </WRow>
        <WText type="tag" fontSize={textSize(9)} color={Colors.white}>
          CALL US
        </WText>
      </WTouchable>
      <WTouchable
        dial={5}
        flex
        backgroundColor={Colors.darkGreen}
        onPress={write}
        style={styles.button}
      >
        <WRow dial={5} style={styles.label}>
          {Images.WhatsAppOtherIcon}
          <WText type="tag" color={Colors.white} style={styles.text}>
            WHATSAPP
          </WText>
        </WRow>
      </WTouchable>
    </WRow>
  );
});

/**
 * The automatic top margin takes up the free height above the bar, so it sits at the bottom of a
 * short menu and simply follows the rows of a long one.
 */
const styles = StyleSheet.create({
  bar: { marginTop: 'auto' },
  button: { minHeight: 52 },
  label: { gap: Utils.scaleSize(3) },
  text: { flexShrink: 1 },
});
