/*
 * Draws a small menu of labelled actions over its parent while it is open. A press area that fills
 * the parent lies beneath the box and calls onClose, which is also handed to OnBack while the
 * screen is in view. The component keeps no state of its own: the owner decides through isOpen. An
 * entry runs just its own onPress, so closing the menu after a choice is up to that handler.
 */
import { Fragment } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { OnBack } from '@/platform/window/OnBack';
import { useInView } from '@/services/navigation/useInView';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { Line } from '@/ui/lists';
import { WText, WTouchable, WView } from '@/ui/widgets';

interface OptionsBoxProps {
  isOpen: boolean;
  /**
   * Labels also serve as React keys, so they must differ within one menu.
   */
  options: { label: string; onPress: () => void }[];
  onClose: () => void;
}

/** The menu under the right end of a profile's app bar. A press beside it closes it. */
export function OptionsBox({ isOpen, options, onClose }: OptionsBoxProps) {
  // Stands before the early return, because hooks must run on each render, open or not.
  const isInView = useInView();
  if (!isOpen) return null;
  return (
    <>
      {isInView && <OnBack onBack={onClose} />}
      <Pressable
        onPress={onClose}
        accessibilityRole="button"
        accessibilityLabel="Close the menu"
        style={StyleSheet.absoluteFill}
      />
      <WView accessibilityRole="menu" style={styles.box}>
        {options.map(({ label, onPress }, index) => (
          <Fragment key={label}>
            {index > 0 && <Line />}
            <WTouchable
              dial={5}
              accessibilityRole="menuitem"
              onPress={onPress}
              style={styles.entry}
            >
              <WText type="label">{label}</WText>
            </WTouchable>
          </Fragment>
        ))}
      </WView>
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: Utils.scaleSize(6),
    right: Utils.scaleSize(10),
    minWidth: Utils.scaleSize(130),
    borderRadius: Utils.scaleSize(6),
    backgroundColor: Colors.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.25)',
  },
  entry: { minHeight: 44, paddingHorizontal: Utils.scaleSize(16) },
});
