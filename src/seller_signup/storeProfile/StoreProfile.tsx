/*
 * Page on which a seller edits the shop's profile and saves it. The shop from the route fills the
 * form at once, each focus then reads it anew, and the header button checks and saves the form.
 * The typed values live in the Redux slice, while this component holds the shop record they are
 * based on. That record has to be replaced whenever the actions resolve with a newer one, since
 * the next reading and the next save start from it.
 */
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

/**
 * One flag covers the whole save, from storing media to sending the profile, and both the loader
 * and the guards below depend on it.
 */
const connector = connect(
  (state: RootState) => ({
    loading: storeProfileSlice.read(state)[AppConstants.STORE_PROFILE_REQUEST_LOADING],
  }),
  { firebaseAnalyticsAction, getCategoryList, renewStoreProfile, startWith, updateStoreProfile },
);

interface State {
  /** The shop that the form is based on. */
  shop: Partial<StoreRecord>;
}

/** A seller changes what buyers see of the shop, and gets back to its page. */
class StoreProfileView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'StoreProfile'>,
  State
> {
  /**
   * Without route params this is an empty record, and the first reading then falls back to the
   * user's own id as the store id.
   */
  override state: State = { shop: this.props.route.params?.shopDetails ?? {} };

  /**
   * Filled by the form inside StoreProfileForm. While it is null, the check in update gives
   * undefined and no save starts.
   */
  private readonly form = createRef<FormHandle>();

  /**
   * Fills the form before any answer has come. No former shop is passed, as nothing has been
   * filled in yet.
   */
  override componentDidMount() {
    this.props.startWith(this.state.shop);
  }

  init = () => {
    void this.props.getCategoryList();
    // A save under way reads the shop itself.
    if (!this.props.loading) void this.renew();
  };

  /**
   * Undefined means that no answer came, so the former shop stays. No loading field is passed
   * along, so this reading does not bring up the loader.
   */
  async renew() {
    const shop = await this.props.renewStoreProfile(this.state.shop);
    if (shop) this.setState({ shop });
  }

  /**
   * The loading guard keeps a second press from starting another save, and a failed check stops
   * before anything is sent or counted. A save that is refused or fails midway still resolves with
   * a shop, either the known one or the one just read, so the state can be set without a test.
   */
  update = async () => {
    Keyboard.dismiss();
    if (this.props.loading || !this.form.current?.check()) return;
    this.props.firebaseAnalyticsAction('seller_update_store_profile', 'SellerUpdateProfile');
    this.setState({ shop: await this.props.updateStoreProfile(this.state.shop) });
  };

  close = () => closePage(this.props.navigation);

  /**
   * Only a success that carries a message gets the closing alert, whose single button leaves the
   * page. Any other status goes to failureAlert, including the refusals that the form puts into
   * the same field.
   */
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
        <CustomLoader isShowModalLoader isModalVisible={this.props.loading} />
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
