/*
 * Shows the link of an event in a dialog, from which it can be copied or passed to the share
 * function. The parent owns the visibility: the cross and the back action both just call onClose.
 * Copying is confirmed by a toast that lives in the same layer as the card.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { copyText } from '@/platform/outside/clipboard';
import { Utils } from '@/services/utils';
import { AlertCross, DIMMED } from '@/ui/alerts';
import { Colors, Images } from '@/ui/assets';
import { ModalLayer, Toast, WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { eventLink, shareEventLink } from '../shareEvent';

interface ShareEventModalProps {
  visible: boolean;
  title?: string;
  eventId: string;
  onClose: () => void;
}

/** Hands on the link to an event. */
export function ShareEventModal({
  visible,
  title = 'SHARE THIS EVENT',
  eventId,
  onClose,
}: ShareEventModalProps) {
  const toast = useRef<Toast>(null);
  // Built once per render, so the text in the strip and the text that is copied are the same
  // string. The share button passes the id instead.
  const link = eventLink(eventId);

  // The toast waits for copyText, and a rejected copy skips it. By then the dialog may be gone and
  // the ref empty, hence the optional call.
  const copyToClipboard = async () => {
    await copyText(link);
    toast.current?.ShowToastFunction('Copied to clipboard');
  };

  // The toast is a sibling of the card, not a child, so showing it doesn't stretch the white box.
  return (
    <ModalLayer visible={visible} onBack={onClose} label={title}>
      <WView flex dial={5} backgroundColor={DIMMED}>
        <WView style={styles.card}>
          <WView dial={5}>{Images.SuccessTickIcon}</WView>
          <WText type="title" center lines={0} accessibilityRole="header">
            {title}
          </WText>
          <WText type="label" center lines={0}>
            Invite your friends to join using the following link:
          </WText>
          <WRow dial={4} style={styles.strip}>
            <WText type="label" style={styles.link}>
              {link}
            </WText>
            <WTouchable
              dial={5}
              onPress={() => void copyToClipboard()}
              accessibilityLabel="Copy the link"
              style={styles.button}
            >
              {Images.Copy}
            </WTouchable>
            <WTouchable
              dial={5}
              onPress={() => void shareEventLink(eventId)}
              accessibilityLabel="Share the link"
              style={styles.button}
            >
              {Images.SharePrimaryIcon}
            </WTouchable>
          </WRow>
          <AlertCross onPress={onClose} />
        </WView>
        <Toast ref={toast} />
      </WView>
    </ModalLayer>
  );
}

/**
 * The two buttons have a fixed width of 40 each, and the link takes what is left of the strip
 * through its flex of 1.
 */
const styles = StyleSheet.create({
  card: {
    width: '90%',
    gap: Utils.scaleSize(10),
    padding: Utils.scaleSize(16),
    borderRadius: Utils.scaleSize(10),
    backgroundColor: Colors.white,
  },
  strip: {
    paddingLeft: Utils.scaleSize(10),
    borderWidth: 1,
    borderColor: Colors.tagLightGray,
    borderRadius: Utils.scaleSize(8),
  },
  link: { flex: 1 },
  button: { width: 40, height: 44 },
});
