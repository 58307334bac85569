import { Image, StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { ModalLayer, WView } from '@/ui/widgets';

import { DIMMED } from './AlertLayer';

interface CustomLoaderProps {
  /** Covers the whole screen and takes its touches, in place of standing in for its content. */
  isShowModalLoader?: boolean;
  /** Shows the covering form. */
  isModalVisible?: boolean;
  /** Lets the back button out of the covering form. */
  onBack?: () => void;
  /** Hides the content around it, instead of standing beside it. */
  isAbove?: boolean;
}

const animation = (
  <Image
    source={Images.LoaderImage}
    resizeMode="contain"
    accessibilityRole="progressbar"
    accessibilityLabel="Loading"
    style={{ width: Utils.scaleSize(80), height: Utils.scaleSize(80) }}
  />
);

export function CustomLoader({
  isShowModalLoader,
  isModalVisible = false,
  onBack,
  isAbove,
}: CustomLoaderProps) {
  if (!isShowModalLoader) {
    return (
      <WView dial={5} style={[styles.inline, isAbove && StyleSheet.absoluteFill]}>
        {animation}
      </WView>
    );
  }
  return (
    <ModalLayer visible={isModalVisible} label="Loading" onBack={onBack}>
      <WView flex dial={5} backgroundColor={DIMMED}>
        {animation}
      </WView>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  inline: { flex: 1, width: '100%', backgroundColor: Colors.white },
});
