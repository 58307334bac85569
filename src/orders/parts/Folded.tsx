/*
 * Shows a heading that opens and closes the content below it. The heading is the only control, and
 * no caller is told of a change.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WText, WTouchable, WView } from '@/ui/widgets';

/** What shows when its heading is pressed. */
export function Folded({ title, children }: { title: string; children: ReactNode }) {
  // Starts closed, and each instance keeps its own state, so several can be open at once.
  const [isOpen, setIsOpen] = useState(false);
  // The children are mounted only while open: whatever state they hold is lost on closing, and
  // their effects run anew on opening.
  return (
    <WView>
      <WTouchable
        onPress={() => setIsOpen(!isOpen)}
        aria-expanded={isOpen}
        accessibilityLabel={title}
        style={styles.header}
      >
        <WText type="name" color={Colors.primary}>
          {title}
        </WText>
        {isOpen ? <WView style={styles.minus} /> : Images.PurplePlusIconSmall}
      </WTouchable>
      {isOpen && <WView style={styles.content}>{children}</WView>}
    </WView>
  );
}

/**
 * The minus is a plain bar, 2 high, that takes the place of the plus icon.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: Utils.scaleSize(12),
    borderRadius: 8,
    backgroundColor: Colors.backgroundPurple,
  },
  minus: { width: Utils.scaleSize(8), height: 2, backgroundColor: Colors.primary },
  content: { gap: Utils.scaleSize(6), padding: Utils.scaleSize(12) },
});
