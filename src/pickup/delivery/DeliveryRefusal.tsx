/*
 * Fills the app's CustomAlert with an error picture, the reason for a refusal and a single closing
 * button. Extra content goes under the text, followed by a link for topping up when the wallet is
 * what falls short.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { CustomAlert } from '@/ui/alerts';
import { Colors, Images } from '@/ui/assets';
import { WText, WTouchable } from '@/ui/widgets';

interface DeliveryRefusalProps {
  visible: boolean;
  title?: string;
  text?: string;
  /**
   * Switches on the link, the one place here that calls onTopUp; other refusals offer just the
   * closing button.
   */
  isWalletShort?: boolean;
  /** Stands under the text. */
  children?: ReactNode;
  onTopUp: () => void;
  onClose: () => void;
}

/** Tells a seller why no courier comes. */
export const DeliveryRefusal = (props: DeliveryRefusalProps) => (
  <CustomAlert
    isModalVisible={props.visible}
    storeAlert
    storeComponent={Images.ErrorImageIcon}
    title={props.title}
    description={props.text}
    extraComponent
    extraFeild={
      <>
        {props.children}
        {props.isWalletShort && (
          <WTouchable dial={5} accessibilityRole="link" onPress={props.onTopUp}>
            <WText type="name" color={Colors.primary} style={styles.link}>
              TOP UP WALLET
            </WText>
          </WTouchable>
        )}
      </>
    }
    isShowSingleBtn
    onPressSingleClose={props.onClose}
    isHideAlert
  />
);

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
