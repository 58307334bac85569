import { useEffect, useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';

import { useLayerShown } from '@/services/navigation/useInView';

import type { ModalLayerProps } from './ModalLayer.types';

/** The open layers, the uppermost last. */
const openLayers: object[] = [];

/** Mounts before what the layer shows, so that the layers in there count as above it. */
function Uppermost({ layer }: { layer: object }) {
  useEffect(() => {
    openLayers.push(layer);
    return () => void openLayers.splice(openLayers.indexOf(layer), 1);
  }, [layer]);
  return null;
}

/** A window above its page, while that is in view, and above every layer that was opened before it. */
export function ModalLayer({
  visible: isOpen,
  animationType = 'fade',
  onBack,
  label,
  children,
}: ModalLayerProps) {
  // A browser stacks modals in the order of their mounting, so each opening mounts a new one.
  const [opening, setOpening] = useState({ visible: false, count: 0 });
  const visible = useLayerShown(isOpen, opening.visible);
  if (visible !== opening.visible) {
    setOpening({ visible, count: opening.count + Number(visible) });
  }
  // Browsers keep an element for every modal, also for those that nobody has opened.
  if (!opening.count) return null;

  // While a layer fades in, a browser still asks the one below it.
  const goBack = () => openLayers.at(-1) === opening && onBack?.();
  return (
    <Modal
      key={opening.count}
      visible={visible}
      animationType={animationType}
      onRequestClose={goBack}
      accessibilityLabel={label}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
    >
      {visible && <Uppermost layer={opening} />}
      {/* A layer that fades out is gone for a screen reader. */}
      <View style={styles.content} aria-hidden={!visible}>
        {children}
      </View>
      {/* The second press on a button that closed it reaches neither it nor what lies below. */}
      {!visible && <View style={StyleSheet.absoluteFill} pointerEvents="auto" />}
    </Modal>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
