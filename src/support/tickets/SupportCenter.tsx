/*
 * Puts the support ticket form between a header picture and a button that phones the support. The
 * form does its own reading, checking and sending by way of supportTicket, so this screen only
 * supplies the surroundings. The phone number comes from the stored settings.
 */
import { Image, StyleSheet, View } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { dialPhoneCall } from '@/services/contact';
import { Utils } from '@/services/utils';
import { settingsSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Images, Strings } from '@/ui/assets';
import { FormScroll } from '@/ui/forms';
import { Page } from '@/ui/pages';
import { SideButton, WText, WView } from '@/ui/widgets';

import picture from '../../../assets/images/SupportCenter.png';
import { TicketForm } from './TicketForm';
import { supportTicket } from './ticketKinds';

/**
 * This screen doesn't ask for the settings itself. It shows what the store holds, and a later load
 * of the settings renders it again with the new number.
 */
const connector = connect((state: RootState) => ({
  phone: settingsSlice.read(state)[AppConstants.SETTINGS_DATA].supportCenterNumber,
}));

/** Where users write to the support, or call it. */
export const SupportCenter = connector(({ phone }: ConnectedProps<typeof connector>) => (
  <Page title="">
    <FormScroll>
      <View style={styles.head}>
        <Image source={picture} style={styles.picture} />
      </View>
      <WView dial={5} style={styles.title}>
        <WText type="title" accessibilityRole="header">
          {Strings.support_center}
        </WText>
        <WText type="label">CONTACT US</WText>
      </WView>
      <TicketForm kind={supportTicket} />
      <WView style={styles.call}>
        <WText type="body" center lines={0}>
          Is your issue urgent? Click below to call us.
        </WText>
        <SideButton
          label="CALL US"
          icon={Images.CallIconApplyVendor}
          onPress={() => void dialPhoneCall(phone)}
        />
        <WText type="note" center lines={0}>
          We are available everyday 9 am to 9 pm except Sundays & Public Holidays
        </WText>
      </WView>
    </FormScroll>
  </Page>
));

/**
 * Shared by the picture and its frame, because the frame must be shorter than the picture for the
 * crop to work.
 */
const HEIGHT = Utils.scaleSize(200);

/**
 * In sizes before scaling, the frame is 200 - 40 = 160 high and the picture 200. The frame aligns
 * the picture to its lower edge, so the extra 40 stick out at the top, where the hidden overflow
 * cuts them off. Changing only one of the two heights changes how much is cut.
 */
const styles = StyleSheet.create({
  /** The picture goes on where the app bar ends, without its empty upper part. */
  head: { justifyContent: 'flex-end', height: HEIGHT - Utils.scaleSize(40), overflow: 'hidden' },
  picture: { width: '100%', height: HEIGHT },
  title: { gap: 4, paddingTop: Utils.scaleSize(16) },
  call: {
    gap: Utils.scaleSize(10),
    paddingHorizontal: Utils.scaleSize(16),
    paddingBottom: Utils.scaleSize(24),
  },
});
