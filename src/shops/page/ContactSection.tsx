/*
 * Lists the ways to reach or pay a shop: a call, a WhatsApp message and a UPI payment. The call
 * button is wrapped in ShopCalls, which supplies the function that starts a call, while the other
 * two are rows built with Entry and appear only if the shop has the number or id. An owner sees
 * the same rows, but with calling, writing and paying disabled.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { StoreRecord } from '@/model/records/shops';
import { showAlert } from '@/platform/dialogs/alerts';
import { copyText } from '@/platform/outside/clipboard';
import { payByUpi } from '@/platform/outside/links';
import { Utils } from '@/services/utils';
import { Images } from '@/ui/assets';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { takesVideoCalls } from '../calling';
import { writeEnquiry } from '../enquiry';
import { CallButton } from './CallButton';
import { SectionBar } from './SectionBar';
import { ShopCalls } from './ShopCalls';

interface ContactSectionProps {
  shop: StoreRecord;
  /** Sellers neither call nor pay themselves. */
  isOwner: boolean;
  showToast: (message: string) => void;
}

interface EntryProps {
  /** What a press does. */
  label: string;
  icon: ReactNode;
  text: string;
  disabled: boolean;
  onPress: () => void;
}

/**
 * The spoken label joins the action and the text, for example 'Pay' and 'shop@upi' to 'Pay
 * shop@upi', since the visible text alone doesn't tell what a press does.
 */
const Entry = ({ label, icon, text, disabled, onPress }: EntryProps) => (
  <WTouchable
    disabled={disabled}
    onPress={onPress}
    accessibilityLabel={`${label} ${text}`}
    style={styles.entry}
  >
    {icon}
    <WText type="label" style={styles.entryText}>
      {text}
    </WText>
  </WTouchable>
);

/** The ways to a shop, first of all the call. */
export function ContactSection({ shop, isOwner, showToast }: ContactSectionProps) {
  const { upiId, whatsAppNumber } = shop;

  // A falsy result of payByUpi is answered with an alert, so that the press doesn't end without a
  // visible effect.
  const openUpiApp = async (id: string) => {
    if (!(await payByUpi(id))) showAlert({ title: 'No UPI App is available' });
  };

  // The toast waits for the copy and so isn't shown if copyText rejects. This button isn't tied to
  // isOwner: sellers can copy their own id.
  const copyToClipboard = async (id: string) => {
    await copyText(id);
    showToast('Copied to clipboard');
  };

  // The double negation below turns an empty number or id into false. Otherwise the empty string
  // itself would become a child of the view, where React Native expects strings only inside text
  // elements.
  return (
    <>
      <SectionBar title="CONTACT" />
      <WView style={styles.section}>
        <ShopCalls shop={shop} hasInAppCalls={takesVideoCalls(shop)}>
          {(call) => <CallButton shop={shop} disabled={isOwner} onPress={call} />}
        </ShopCalls>
        {!!whatsAppNumber && (
          <Entry
            label="Write to"
            icon={Images.WhatsAppCircleNew}
            text={`+91 ${whatsAppNumber}`}
            disabled={isOwner}
            onPress={() => void writeEnquiry(shop, whatsAppNumber)}
          />
        )}
        {!!upiId && (
          <WRow dial={4} spaceBetween>
            <Entry
              label="Pay"
              icon={Images.UPIPaymenSmalltIcon}
              text={upiId}
              disabled={isOwner}
              onPress={() => void openUpiApp(upiId)}
            />
            <WTouchable
              onPress={() => void copyToClipboard(upiId)}
              accessibilityLabel="Copy the UPI id"
            >
              {Images.CopyToClipBoardBlackIcon}
            </WTouchable>
          </WRow>
        )}
      </WView>
    </>
  );
}

const styles = StyleSheet.create({
  section: {
    paddingHorizontal: Utils.scaleSize(14),
    paddingTop: Utils.scaleSize(10),
    paddingBottom: Utils.scaleSize(6),
  },
  entry: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Utils.scaleSize(10),
    minHeight: 44,
  },
  entryText: { flexShrink: 1 },
});
