/*
 * Shows content in a ModalLayer, either as a full-screen page or as a sheet that slides up and
 * rests on the bottom edge. The sheet has a coloured bar with the title and a close button, and
 * may have a round back arrow in the window's corner; the full-screen form draws none of these and
 * leaves its header to the content. The component keeps no state: the parent owns the visibility
 * and must change it when a callback asks for closing.
 */
import { useContext, type ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  StatusBar,
  StyleSheet,
  type ColorValue,
  type DimensionValue,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { Colors, Images } from '@/ui/assets';
import { Utils } from '@/services/utils';

import { ModalLayer } from './ModalLayer';
import { PageColor } from '../buttons/MainButton';
import { WText } from '../texts/WText';
import { WTouchable } from '../buttons/WTouchable';
import { WRow, WView } from '../WView';

interface BaseModalProps {
  visible?: boolean;
  /** Shown in capitals. */
  modalTitle?: string;
  /**
   * Inside a sheet it is wrapped in PageColor with the primary colour; on a full screen it stands
   * without that wrapper.
   */
  component?: ReactNode;
  onClose?: () => void;
  /**
   * In a sheet without a back arrow this also takes onClose away from the system's back button, so
   * the content has to offer a way out.
   */
  hideCloseButton?: boolean;
  /**
   * Has no effect on a full screen, where the arrow isn't drawn and the system's back button calls
   * onClose.
   */
  showBackBtn?: boolean;
  onBackBtnPress?: () => void;
  /** Colour of the window around the sheet. */
  backgroundColor?: ColorValue;
  /** Sizes the sheet by `customHeight` and `customMinHeight`, or by its content. */
  useCustomHeight?: boolean;
  /**
   * Counts only together with `useCustomHeight`. Left out, the sheet is as high as its content, up
   * to 95% of the window.
   */
  customHeight?: DimensionValue;
  customMinHeight?: DimensionValue;
  isFullScreen?: boolean;
}

export function BaseModal(props: BaseModalProps) {
  const { visible = false, modalTitle = '', component, isFullScreen } = props;
  // The context is read directly because it gives null without a provider, where the library's
  // hook would throw. Hence the optional access to the insets below.
  const insets = useContext(SafeAreaInsetsContext);
  const { useCustomHeight, customHeight: height, customMinHeight: minHeight } = props;
  // The system's back button does what the visible button does. The arrow comes first: with both
  // buttons shown, going back calls onBackBtnPress and not onClose. Without either button it does
  // nothing.
  const sheetBack = props.showBackBtn
    ? props.onBackBtnPress
    : props.hideCloseButton
      ? undefined
      : props.onClose;
  return (
    <ModalLayer
      visible={visible}
      animationType="slide"
      onBack={isFullScreen ? props.onClose : sheetBack}
      label={modalTitle}
    >
      {isFullScreen ? (
        <WView
          flex
          backgroundColor={Colors.white}
          style={{ paddingTop: insets?.top, paddingBottom: insets?.bottom }}
        >
          <StatusBar barStyle="dark-content" backgroundColor={Colors.primary} />
          {component}
        </WView>
      ) : (
        <KeyboardAvoidingView
          behavior="padding"
          style={[styles.window, { backgroundColor: props.backgroundColor }]}
        >
          {props.showBackBtn && (
            <WTouchable
              dial={5}
              style={styles.back}
              onPress={props.onBackBtnPress}
              accessibilityLabel="Back"
            >
              {Images.BackArrowGrayIcon}
            </WTouchable>
          )}
          <WView
            style={[
              styles.sheet,
              useCustomHeight ? [styles.customSheet, { height, minHeight }] : styles.tallSheet,
              { paddingBottom: insets?.bottom },
            ]}
          >
            <WRow dial={4} spaceBetween style={styles.bar}>
              <WText type="name" color={Colors.white} style={styles.title}>
                {modalTitle.toUpperCase()}
              </WText>
              {!props.hideCloseButton && (
                <WTouchable
                  padding={Utils.scaleSize(5)}
                  onPress={props.onClose}
                  accessibilityLabel="Close"
                >
                  {Images.CloseIcon}
                </WTouchable>
              )}
            </WRow>
            <PageColor value={Colors.primary}>{component}</PageColor>
          </WView>
        </KeyboardAvoidingView>
      )}
    </ModalLayer>
  );
}

/**
 * The arrow comes before the sheet in the tree, so its zIndex keeps it on top where a high sheet
 * reaches up to it.
 */
const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end' },
  back: {
    position: 'absolute',
    top: 50,
    left: 10,
    zIndex: 1,
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: Colors.white,
  },
  sheet: { backgroundColor: Colors.white },
  tallSheet: {
    height: '70%',
    borderTopLeftRadius: Utils.scaleSize(40),
    borderTopRightRadius: Utils.scaleSize(40),
  },
  customSheet: {
    maxHeight: '95%',
    borderTopLeftRadius: Utils.scaleSize(25),
    borderTopRightRadius: Utils.scaleSize(25),
  },
  title: { flexShrink: 1 },
  bar: {
    backgroundColor: Colors.primary,
    borderTopLeftRadius: Utils.scaleSize(20),
    borderTopRightRadius: Utils.scaleSize(20),
    paddingHorizontal: Utils.scaleSize(20),
    paddingVertical: Utils.scaleSize(8),
  },
});
