/*
 * Shows a last confirmation with the courier's charge, any warnings and a checkbox for the terms.
 * The parent decides what to warn of and what proceeding does; the store supplies the address of
 * the terms. Unticking the box blocks proceeding, and a running request blocks every way of
 * closing, so the dialog stays until the parent has its result.
 */
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { showAlert } from '@/platform/dialogs/alerts';
import { openAddress } from '@/platform/outside/links';
import { Utils } from '@/services/utils';
import { settingsSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { AlertLayer } from '@/ui/alerts';
import { Colors, Images } from '@/ui/assets';
import { MainButton, SideButton, WRow, WText, WTouchable, WView } from '@/ui/widgets';

/**
 * A missing address becomes an empty string, so the view can count on a string.
 */
const connector = connect((state: RootState) => ({
  terms: settingsSlice.read(state)[AppConstants.SETTINGS_DATA].terms ?? '',
}));

interface DeliveryConfirmationProps extends ConnectedProps<typeof connector> {
  visible: boolean;
  /** What the courier takes from the seller's wallet. */
  charge?: ReactNode;
  /**
   * Drawn in the given order, one line each, with the index as key; that suits lines without state
   * of their own.
   */
  warnings: ReactNode[];
  backText: string;
  proceedText: string;
  isLoading: boolean;
  onProceed: () => void;
  onClose: () => void;
}

const TITLE = 'Do you wish to proceed with delivery?';

/**
 * Answering true makes the content the touch responder, without which onResponderRelease would not
 * fire. React Native asks the deepest view first, so buttons inside still get their own presses,
 * while a tap on the plain content closes the dialog.
 */
const claim = () => true;

/** Asks a seller for the last time before an order goes out. */
function DeliveryConfirmationView({
  visible,
  terms,
  warnings,
  isLoading,
  onClose,
  ...props
}: DeliveryConfirmationProps) {
  // Starts ticked, and lasts as long as the component stays mounted: hiding the dialog through
  // visible does not by itself set it back.
  const [isAccepted, setIsAccepted] = useState(true);
  // Shared by the back action, a press outside and a tap on the content. It does nothing while
  // loading; the back button calls onClose directly but is disabled for that time.
  const close = () => !isLoading && onClose();

  // openAddress answers whether it worked, and a falsy answer brings the alert. The press handler
  // discards the promise, so nothing waits for the page to open.
  const openTerms = async () => {
    if (!(await openAddress(terms))) showAlert({ title: 'Something Went Wrong!!!' });
  };

  return (
    <AlertLayer visible={visible} label={TITLE} onBack={close} onPressOutside={close}>
      <ScrollView bounces={false}>
        <WView onStartShouldSetResponder={claim} onResponderRelease={close} style={styles.content}>
          {props.charge}
          <WText type="heading" center lines={0}>
            {TITLE}
          </WText>
          {warnings.map((warning, index) => (
            <WRow key={index} style={styles.line}>
              {Images.ExclamatoryRedIcon}
              <WText type="body" lines={0} color={Colors.red} style={styles.text}>
                {warning}
              </WText>
            </WRow>
          ))}
          <WRow style={styles.buttons}>
            <WView flex>
              <SideButton label={props.backText} disabled={isLoading} onPress={onClose} />
            </WView>
            <WView flex>
              <MainButton
                label={props.proceedText}
                disabled={!isAccepted}
                isLoading={isLoading}
                onPress={props.onProceed}
              />
            </WView>
          </WRow>
          <WRow dial={4}>
            <WTouchable
              dial={5}
              accessibilityRole="checkbox"
              accessibilityLabel="I accept all delivery terms and conditions"
              checked={isAccepted}
              onPress={() => setIsAccepted(!isAccepted)}
              style={styles.box}
            >
              {isAccepted ? Images.CheckedIconGreenIcon : Images.EmptyCheckBoxIcon}
            </WTouchable>
            <WTouchable
              accessibilityRole="link"
              onPress={() => void openTerms()}
              style={styles.text}
            >
              <WText type="note" lines={0} style={styles.link}>
                I accept all delivery terms and conditions
              </WText>
            </WTouchable>
          </WRow>
        </WView>
      </ScrollView>
    </AlertLayer>
  );
}

export const DeliveryConfirmation = connector(DeliveryConfirmationView);

/**
 * The flexible text style serves warnings and the link alike: it takes the width left beside the
 * icon or the box, so long lines wrap there.
 */
const styles = StyleSheet.create({
  content: { gap: Utils.scaleSize(12) },
  line: { gap: Utils.scaleSize(8) },
  text: { flex: 1 },
  buttons: { gap: Utils.scaleSize(10) },
  box: { width: 40, height: 40 },
  link: { textDecorationLine: 'underline' },
});
