/*
 * Greets a seller whose shop a buyer listed, explains the step to a verified seller, and offers
 * two ways to reach support. The shop's name comes from the signed-in account and both support
 * numbers from the settings in the store. Nothing is kept or changed here: the buttons only hand a
 * number to the contact services.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { dialPhoneCall, openWhatsApp } from '@/services/contact';
import { Utils } from '@/services/utils';
import { signedIn } from '@/state/signedIn';
import { settingsSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Images } from '@/ui/assets';
import { circle, WRow, WText, WTouchable, WView } from '@/ui/widgets';

/**
 * Nested inside another text, this flows along with the sentence and changes only the look of the
 * words it holds.
 */
const Marked = ({ children }: { children: string }) => (
  <WText type="name" color={Colors.primary}>
    {children}
  </WText>
);

/** What a seller whose shop was listed by a buyer is told first. */
export function ListedSellerWelcome() {
  // Falls back to an empty string, so the message never contains the word undefined.
  const shopName = useSelector((state: RootState) => signedIn(state).storeName ?? '');
  // The selector returns the stored settings object and the numbers are taken out afterwards.
  // Building a new object inside the selector would render this again after every store change.
  const { supportCenterNumber, supportCenterWhatsAppNumber } = useSelector(
    (state: RootState) => settingsSlice.read(state)[AppConstants.SETTINGS_DATA],
  );
  // The name is put right into the prepared text: for a shop called Blue it holds "Seller Blue."
  // followed by the complaint.
  const write = () =>
    void openWhatsApp({
      text: `Hello! I am Tovi Buyer Listed Seller ${shopName}.I have a problem.`,
      phone: supportCenterWhatsAppNumber,
    });
  // The line break is written as a string because JSX drops the breaks in its own layout. Both
  // contact buttons show only an icon, so their accessibility labels are all that a screen reader
  // can tell of them.
  return (
    <WView style={styles.texts}>
      <WText type="label" center lines={0}>
        You are currently registered with us as a{'\n'}
        <Marked>Buyer Listed Seller (BLS)</Marked>
      </WText>
      <WText type="label" center lines={0}>
        To become a <Marked>Tovi-verified Seller</Marked> and to avail our incredible Seller
        features, kindly fill up the 3-step form
      </WText>
      <WText type="label" center lines={0}>
        If you have any questions, please reach out to our
      </WText>
      <WRow dial={5} style={styles.contact}>
        <WText type="name">Support team</WText>
        <WTouchable
          dial={5}
          onPress={() => void dialPhoneCall(supportCenterNumber)}
          accessibilityLabel="Call the support team"
          style={styles.phone}
        >
          {Images.PhoneWhite}
        </WTouchable>
        <WTouchable
          dial={5}
          onPress={write}
          accessibilityLabel="Write to the support team over WhatsApp"
        >
          {Images.FourStepFormWhatsAppIcon}
        </WTouchable>
      </WRow>
    </WView>
  );
}

/**
 * Only the phone button gets a drawn circle; the WhatsApp icon is shown as it is.
 */
const styles = StyleSheet.create({
  texts: { gap: Utils.scaleSize(10), marginTop: Utils.scaleSize(6) },
  // Room for a finger on each button.
  contact: { gap: Utils.scaleSize(18), minHeight: 46 },
  phone: { ...circle(26), backgroundColor: Colors.primary },
});
