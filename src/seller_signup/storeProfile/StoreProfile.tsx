import { Component, createRef } from 'react';
import { Keyboard } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { StoreRecord } from '@/model/records/shops';
import { closePage, type ScreenProps } from '@/services/navigation';
import { storeProfileSlice } from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { CustomLoader, failureAlert, StatusAlert } from '@/ui/alerts';
import { Strings } from '@/ui/assets';
import type { FormHandle } from '@/ui/forms';
import { Page } from '@/ui/pages';

import { getCategoryList, renewStoreProfile, updateStoreProfile } from './StoreProfileActions';
import { startWith } from './shopFields';
import { StoreProfileForm } from './StoreProfileForm';

const connector = connect(
  (state: RootState) => ({
    loading: storeProfileSlice.read(state)[AppConstants.STORE_PROFILE_REQUEST_LOADING],
  }),
  { firebaseAnalyticsAction, getCategoryList, renewStoreProfile, startWith, updateStoreProfile },
);

interface State {
  /** The shop that the form is based on. */
  shop: Partial<StoreRecord>;
  /** A save waits until the shop has been read anew. */
  isWaiting: boolean;
}

/** A seller changes what buyers see of the shop, and gets back to its page. */
class StoreProfileView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'StoreProfile'>,
  State
> {
  override state: State = {
    shop: this.props.route.params?.shopDetails ?? {},
    isWaiting: false,
  };

  private readonly form = createRef<FormHandle>();

  private renewal?: Promise<void>;

  override componentDidMount() {
    this.props.startWith(this.state.shop);
  }

  init = () => {
    void this.props.getCategoryList();
    this.renewal = this.renew();
  };

  async renew() {
    this.setState({ shop: await this.props.renewStoreProfile(this.state.shop) });
  }

  get isBusy() {
    return this.props.loading || this.state.isWaiting;
  }

  update = async () => {
    Keyboard.dismiss();
    if (this.isBusy || !this.form.current?.check()) return;
    this.setState({ isWaiting: true });
    await this.renewal;
    this.setState({ isWaiting: false });
    // The page was left meanwhile.
    if (!this.form.current) return;
    void this.props.updateStoreProfile();
    this.props.firebaseAnalyticsAction('seller_update_store_profile', 'SellerUpdateProfile');
  };

  close = () => closePage(this.props.navigation);

  alertFor = (status: SeenStatus) =>
    status.status === AppConstants.SUCCESS && status.message
      ? {
          title: Strings.success,
          description: 'Shop updated successfully',
          isShowSingleBtn: true,
          onPressSingleClose: this.close,
        }
      : failureAlert(status);

  override render() {
    return (
      <Page
        title="SHOP PROFILE"
        rightBtnTxt="UPDATE"
        onPressHeaderRight={() => void this.update()}
        onFocus={this.init}
      >
        <StoreProfileForm form={this.form} shopDetails={this.state.shop} />
        <CustomLoader isShowModalLoader isModalVisible={this.isBusy} />
        <StatusAlert
          slice={storeProfileSlice}
          field={AppConstants.STORE_PROFILE_REQUEST_STATUS}
          alertFor={this.alertFor}
        />
      </Page>
    );
  }
}

export const StoreProfile = connector(StoreProfileView);
