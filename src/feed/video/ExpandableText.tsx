/*
 * Shows a description with its tags below it, and shortens it if it takes more than two lines. A
 * text over 85 characters is first laid out invisibly in full; its height then settles whether it
 * gets the See more switch. That is decided once per mount, so a different text needs a different
 * key.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, type LayoutChangeEvent } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, textSize } from '@/ui/assets';
import { WText, WView } from '@/ui/widgets';

const LINES = 2;
/**
 * Both the length above which a text is measured at all and the number of characters kept while it
 * is closed.
 */
const SHORT = 85;

interface ExpandableTextProps {
  text?: string;
  /** Separated by commas. */
  tags?: string;
  /** There is less room above a product. */
  is_product_display: boolean;
}

/** A description that shows its beginning until somebody wants to read on. */
export function ExpandableText({ text, tags, is_product_display }: ExpandableTextProps) {
  const full = tags ? `${text}\n${tags.replaceAll(',', ' ')}` : (text ?? '');
  const scroll = useRef<ScrollView>(null);
  /** Unknown until a text that may be long has been laid out, unseen. */
  const [isLong, setLong] = useState(full.length > SHORT ? undefined : false);
  const [isOpen, setOpen] = useState(false);
  // Stands after the hooks, which have to run in the same order on each render. It also covers
  // tags without a text, for which the line above would have written "undefined".
  if (!text) return null;

  const toggle = () => {
    // Without this, the shortened text could stay scrolled past its beginning.
    if (isOpen) scroll.current?.scrollTo({ y: 0, animated: false });
    setOpen(!isOpen);
  };
  // The limit lies halfway between two and three lines, which leaves room for rounding: with a
  // line height of 14 it is 35, between 28 and 42.
  const measure = ({ nativeEvent }: LayoutChangeEvent) =>
    setLong(nativeEvent.layout.height > LINE_HEIGHT * (LINES + 0.5));
  const look = {
    type: 'name',
    fontSize: textSize(10),
    color: Colors.white,
    lines: 0,
    style: styles.text,
  } as const;

  // The text is cut by code points rather than by string index, so an emoji at the cut is not
  // split into half a pair.
  return (
    <ScrollView
      ref={scroll}
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      style={{ maxHeight: Utils.scaleSize(is_product_display ? 100 : 200) }}
    >
      <WView style={styles.block}>
        <WText
          {...look}
          onLayout={isLong === undefined ? measure : undefined}
          style={[styles.text, isLong === undefined && styles.measured]}
        >
          {isLong && !isOpen ? [...full].slice(0, SHORT).join('') : full}
          {isLong && (
            <WText {...look} accessibilityRole="button" onPress={toggle}>
              {isOpen ? ' ...See less' : ' ...See more'}
            </WText>
          )}
        </WText>
      </WView>
    </ScrollView>
  );
}

const LINE_HEIGHT = Math.round(textSize(10) * 1.4);

const styles = StyleSheet.create({
  block: { width: '87%', minHeight: Utils.scaleSize(30), marginBottom: Utils.scaleSize(10) },
  text: { lineHeight: LINE_HEIGHT },
  measured: { opacity: 0 },
});
