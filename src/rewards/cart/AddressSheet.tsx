/*
 * Shows a sheet with the delivery address form and lets it be saved only when each field is filled
 * in. The values live in the store under cartAddress, not in this component, which is why closing
 * the sheet loses nothing. Pressing SAVE first empties the fields that hold only spaces, then has
 * the form check itself with findAddressErrors, and calls onSave if the check passes. The parent
 * decides whether the sheet is visible, so onSave has to hide it.
 */
import { Component, createRef } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { Utils } from '@/services/utils';
import type { ValuesOf } from '@/state/forms';
import type { AppThunk } from '@/state/store';
import { DIMMED } from '@/ui/alerts';
import {
  Form,
  FormLine,
  FormScroll,
  pincodeError,
  pincodeInput,
  type FormHandle,
} from '@/ui/forms';
import { BaseModal, MainButton, WRow, WView } from '@/ui/widgets';

import { cartAddress } from './cartAddress';

type Address = ValuesOf<typeof cartAddress>;

/**
 * Trimming makes '   ' count the same as ''.
 */
const isBlank = (text: string) => !text.trim();

/** Empties the fields that hold nothing but spaces. */
const emptyBlanks = (): AppThunk => (dispatch, getState) => {
  // Reads the store at dispatch time, so it works on the latest typed text. With city '  ' and
  // state 'Goa' it writes only city as ''; with nothing blank it writes an empty object.
  const address = cartAddress.read(getState());
  const blanks = cartAddress.names.filter((name) => isBlank(address[name]));
  dispatch(cartAddress.write(Object.fromEntries(blanks.map((name) => [name, '']))));
};

/**
 * Gives an object keyed by field name, empty when the address is complete. A filled pincode that
 * pincodeError objects to gets the same '*required' text as a blank one: a blank city and a
 * malformed pincode give both fields that mark.
 */
const findAddressErrors = (address: Address) => {
  const wrong = cartAddress.names.filter(
    (name) => isBlank(address[name]) || (name === 'pincode' && pincodeError(address.pincode)),
  );
  return Object.fromEntries(wrong.map((name) => [name, '*required']));
};

/**
 * Without a state selector the sheet does not subscribe to the store through this connector; it
 * only gets the bound action.
 */
const connector = connect(null, { emptyBlanks });

interface AddressSheetProps extends ConnectedProps<typeof connector> {
  visible: boolean;
  /** What was typed stays. */
  onClose: () => void;
  /**
   * Called only after the check has passed; the address itself is not handed over, as it is in the
   * store already.
   */
  onSave: () => void;
}

/** Asks where a product is to be brought. */
class AddressSheetView extends Component<AddressSheetProps> {
  /**
   * Lets validate reach the form's check, which lives in the child. It is null while the form is
   * not mounted, and then nothing is saved.
   */
  private readonly form = createRef<FormHandle>();

  validate = () => {
    // Must come before the check: the dispatch changes the store synchronously, so a field of
    // spaces is already empty when the form is checked.
    this.props.emptyBlanks();
    if (this.form.current?.check()) this.props.onSave();
  };

  renderForm() {
    return (
      <FormScroll>
        <WView style={styles.form}>
          <Form ref={this.form} of={cartAddress} errorsOf={findAddressErrors}>
            {(field) => (
              <>
                <FormLine {...field('name')} placeholder="NAME" autoCapitalize="none" />
                <FormLine
                  {...field('house')}
                  placeholder="HOUSE NO./HOUSE NAME"
                  autoCapitalize="none"
                />
                <FormLine
                  {...field('street')}
                  placeholder="ROAD/STREET NAME"
                  autoCapitalize="none"
                />
                <FormLine {...field('address')} placeholder="FULL ADDRESS" autoCapitalize="none" />
                <FormLine {...field('landmark')} placeholder="LANDMARK" autoCapitalize="none" />
                <WRow style={styles.row}>
                  <WView flex>
                    <FormLine {...field('pincode')} {...pincodeInput} placeholder="PINCODE" />
                  </WView>
                  <WView flex>
                    <FormLine {...field('city')} placeholder="CITY" autoCapitalize="none" />
                  </WView>
                  <WView flex>
                    <FormLine {...field('state')} placeholder="STATE" autoCapitalize="none" />
                  </WView>
                </WRow>
              </>
            )}
          </Form>
          <MainButton label="SAVE" onPress={this.validate} />
        </WView>
      </FormScroll>
    );
  }

  override render() {
    const { visible, onClose } = this.props;
    return (
      <BaseModal
        visible={visible}
        modalTitle="ADD DELIVERY ADDRESS"
        onClose={onClose}
        backgroundColor={DIMMED}
        useCustomHeight
        customHeight="50%"
        component={this.renderForm()}
      />
    );
  }
}

export const AddressSheet = connector(AddressSheetView);

const styles = StyleSheet.create({
  form: { gap: Utils.scaleSize(14), padding: Utils.scaleSize(16) },
  row: { gap: Utils.scaleSize(12) },
});
