/*
 * Fills a CustomAlert with a warning about an address outside the usual area and a list of
 * charges. It works out nothing and keeps no state: the amounts, the picture, the visibility and
 * what the buttons do all come from the caller.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { FactLine } from '@/orders/parts/FactLine';
import { Utils } from '@/services/utils';
import { CustomAlert, type CustomAlertProps } from '@/ui/alerts';
import { Colors } from '@/ui/assets';
import { WText, WView } from '@/ui/widgets';

interface Charge {
  /**
   * Doubles as the key of its line, so two charges of one alert need different labels.
   */
  label: string;
  /** Rupees. */
  amount: number;
  /** What is asked for now. */
  isDue?: boolean;
}

/**
 * These props are spread after the default button texts, so a caller's own texts win. The closing
 * sentences name CONFIRM and cancel in fixed words and have to be changed along with them.
 */
interface ExtraChargesAlertProps extends Pick<
  CustomAlertProps,
  'isModalVisible' | 'onPressProceed' | 'OnPressDiscard' | 'proceedText' | 'discardTxt'
> {
  picture: ReactElement;
  /**
   * Shown in the given order with two decimals: 45.5 becomes "Rs. 45.50". The amounts must be real
   * numbers, because toFixed does not exist on strings.
   */
  charges: Charge[];
}

/** Asks whether an order may go to a place for which the courier takes more than usual. */
export const ExtraChargesAlert = ({ picture, charges, ...buttons }: ExtraChargesAlertProps) => (
  <CustomAlert
    proceedText="CONFIRM"
    discardTxt="CANCEL"
    {...buttons}
    storeAlert
    storeComponent={picture}
    description="THE SELECTED ADDRESS IS OUTSIDE OUR STANDARD SERVICEABLE AREA."
    extraComponent
    extraFeild={
      <>
        <WView style={styles.charges}>
          <WText type="label" lines={0}>
            Additional shipping charges applicable as below-
          </WText>
          {charges.map(({ label, amount, isDue }) => (
            <FactLine
              key={label}
              label={`• ${label}`}
              value={`Rs. ${amount.toFixed(2)}`}
              lines={0}
              color={isDue ? Colors.primary : undefined}
            />
          ))}
        </WView>
        <WText type="body" center lines={0}>
          If charges are acceptable, kindly click CONFIRM to proceed and make payment
        </WText>
        <WText type="body" center lines={0}>
          If charges are not acceptable, kindly click cancel and select another location to continue
          with this order
        </WText>
      </>
    }
  />
);

const styles = StyleSheet.create({
  charges: {
    gap: Utils.scaleSize(6),
    padding: Utils.scaleSize(10),
    borderRadius: 8,
    backgroundColor: Colors.lighterGray,
  },
});
