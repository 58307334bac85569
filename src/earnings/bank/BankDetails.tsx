/*
 * Shows the bank account form and saves it for either a seller or a buddy. The route decides which
 * of the two it is, and with that whether the form is filled in beforehand and which data is
 * reloaded after saving. The values live in the store through bankForm, so the save action needs
 * no arguments and reads them there.
 */
import { Component, createRef } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { closePage, type ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { sellerRewardsBankDetailSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { StatusAlert } from '@/ui/alerts';
import { Strings } from '@/ui/assets';
import { Form, FormScroll, type FormHandle } from '@/ui/forms';
import { PictureField } from '@/ui/forms/pictures';
import { Page } from '@/ui/pages';
import { MainButton, WView } from '@/ui/widgets';

import { reloadBuddyInfo } from '../rewards/BuddyRewardsActions';
import { getStoreInfo } from '../rewards/SellerRewardsActions';
import { AccountFields } from './AccountFields';
import { saveBankAccount } from './BankDetailActions';
import { bankForm, findBankErrors, startWithBuddy } from './bankForm';

/**
 * `proof` is read for the picture's label, which follows the kind of proof chosen.
 */
const connector = connect(
  (state: RootState) => ({
    proof: bankForm.read(state).proof,
    loading:
      sellerRewardsBankDetailSlice.read(state)[
        AppConstants.SELLER_REWARDS_BANK_DETAIL_REQUEST_LOADING
      ],
  }),
  { reloadBuddyInfo, getStoreInfo, saveBankAccount, startWithBuddy },
);

/** Where sellers and buddies name the bank account to which their rewards are paid. */
class BankDetailsView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'BankDetails'>
> {
  private readonly form = createRef<FormHandle>();

  /**
   * A buddy's form is overwritten with the known account; a seller's keeps what the store holds.
   */
  override componentDidMount() {
    if (this.isBuddy) this.props.startWithBuddy();
  }

  /**
   * Any non-empty `screen` parameter means a buddy; its value isn't looked at.
   */
  get isBuddy() {
    return Boolean(this.props.route.params?.screen);
  }

  save = async () => {
    Keyboard.dismiss();
    // The check comes first, so a form with faults sends nothing. If saving fails the page stays
    // open with the values still in it.
    if (!this.form.current?.check() || !(await this.props.saveBankAccount())) return;
    // Refreshes the rewards data, which would otherwise still show the old account, and closes the
    // page without waiting for it.
    if (this.isBuddy) this.props.reloadBuddyInfo();
    else void this.props.getStoreInfo();
    closePage(this.props.navigation);
  };

  /**
   * With 'Passbook cover' chosen the picture's label is "Upload Passbook cover"; with nothing
   * chosen, trim leaves "Upload".
   */
  override render() {
    const { proof, loading } = this.props;
    return (
      <Page title="BANK DETAILS">
        <FormScroll>
          <WView style={styles.form}>
            <Form ref={this.form} of={bankForm} errorsOf={findBankErrors}>
              {(field) => (
                <>
                  <AccountFields field={field} bankPlaceholder="Enter Bank Name" />
                  <PictureField
                    {...field('picture')}
                    label={`Upload ${proof}`.trim()}
                    hasCamera
                    options={{ crop: true, quality: 0.4 }}
                  />
                </>
              )}
            </Form>
            <MainButton label={Strings.save} onPress={() => void this.save()} isLoading={loading} />
          </WView>
        </FormScroll>
        <StatusAlert
          slice={sellerRewardsBankDetailSlice}
          field={AppConstants.SELLER_REWARDS_BANK_DETAIL_REQUEST_STATUS}
        />
      </Page>
    );
  }
}

export const BankDetails = connector(BankDetailsView);

const styles = StyleSheet.create({
  form: { gap: Utils.scaleSize(14), padding: Utils.scaleSize(16) },
});
