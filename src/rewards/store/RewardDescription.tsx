/*
 * Shows the start of an announcement in a clipped box, with a link that opens the whole of it in a
 * scrolling layer. The length alone decides about the clipping and the link. The OK button and the
 * layer's back handler share one function, and memo spares a new render while the text stays the
 * same.
 */
import { memo, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { MainButton, ModalLayer, WText, WTouchable, WView } from '@/ui/widgets';

import { ServerHtml } from '../parts/ServerHtml';

/**
 * Counted in characters of the HTML, tags included, not in visible letters.
 */
const PREVIEW = 300;

/** An announcement from the server. Of a long one, the beginning stands there until it is opened. */
export const RewardDescription = memo(function RewardDescription({
  description,
}: {
  description: string;
}) {
  const [isOpen, setOpen] = useState(false);
  // A text of exactly 300 characters is short: it is shown whole and without a link. From 301 on
  // it is clipped and the link appears.
  const isLong = description.length > PREVIEW;
  const close = () => setOpen(false);
  return (
    <>
      <WView style={isLong && styles.cut}>
        <ServerHtml html={description.slice(0, PREVIEW + 1)} ground={Colors.lightPurple} />
      </WView>
      {isLong && (
        <WTouchable accessibilityRole="link" onPress={() => setOpen(true)}>
          <WText type="label" fontWeight="bold">
            see more...
          </WText>
        </WTouchable>
      )}
      <ModalLayer visible={isOpen} onBack={close} label="Announcement">
        <WView flex dial={5} backgroundColor={Colors.lightPurple} style={styles.full}>
          <ScrollView style={styles.text}>
            <ServerHtml html={description} ground={Colors.lightPurple} />
          </ScrollView>
          <WView style={styles.close}>
            <MainButton label="OK" onPress={close} />
          </WView>
        </WView>
      </ModalLayer>
    </>
  );
});

/**
 * A ScrollView grows by default; flexGrow 0 stops that, so under a short text the button follows
 * directly.
 */
const styles = StyleSheet.create({
  // Two lines: small phones need the room for the store.
  cut: { maxHeight: 40, overflow: 'hidden' },
  full: { gap: Utils.scaleSize(40), padding: Utils.scaleSize(20) },
  text: { flexGrow: 0, alignSelf: 'stretch' },
  close: { width: 200 },
});
