/*
 * Takes a shop through three tabs, with one form mounted at a time and one button that saves and
 * moves on. On mounting, init() fills the record in the store and then picks the tab; form and
 * button wait for that. A press runs from onSaveAndProceed, through prepare() where something must
 * be awaited first, to save(), which reads the account again, runs the step's follow-up and sends
 * the record. The open tab and the submitted flags belong to one mounted wizard.
 */
import { delay } from 'es-toolkit/promise/delay';
import { Component } from 'react';
import { Keyboard } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import type { ScreenProps } from '@/services/navigation';
import { updateSellerProfileLoginUIConstraints } from '@/state/slices';
import { CustomLoader } from '@/ui/alerts';
import { Colors } from '@/ui/assets';
import { Page } from '@/ui/pages';
import { MainButton, WView } from '@/ui/widgets';

import { BankDetailsForm } from '../bank/BankDetailsForm';
import { SellerDetailsForm } from '../seller/SellerDetailsForm';
import {
  fillWizard,
  readSeller,
  skipBankDetails,
  skipSellerDetails,
  updateSellerProfile,
  uploadBankImages,
} from '../SellerProfileActions';
import { startWith } from '../sellerProfile';
import { isServed } from '../shop/servedArea';
import { StoreDetailsForm } from '../shop/StoreDetailsForm';
import { MistakeBar } from './MistakeBar';
import { WizardAlerts } from './WizardAlerts';
import { wizardEvents } from './wizardEvents';
import { BANK, firstOpenTab, SELLER, SHOP, wizardInputs } from './wizardInputs';
import { publish, WELCOME } from './wizardStatus';
import { WizardTabs } from './WizardTabs';

/** The second press of a double press is meant for the tab that was just left. */
const DOUBLE_PRESS_MS = 500;

/** They share their record: what was typed on one shows on all, and any tells what became of a save. */
const openWizards = new Set<Component>();

/** What the record was last filled with, while a wizard is open. */
let knownAccount: LoginRecord | undefined;

/**
 * Read by tab number, so the order has to be that of SHOP, SELLER and BANK.
 */
const titles = ['SHOP DETAILS', 'SELLER DETAILS', 'BANK DETAILS'];

const {
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_AGREEMENT_MODAL_VISIBLE: AGREEMENT_VISIBLE,
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_SHOW_BACK: SHOW_BACK,
} = AppConstants;

/**
 * Bound to dispatch, these give back what their thunk returns: firstOpenTab() yields a number, and
 * the promises of isServed() and uploadBankImages() can be handed to prepare().
 */
const connector = connect(wizardInputs, {
  fillWizard,
  firstOpenTab,
  isServed,
  publish,
  readSeller,
  skipBankDetails,
  skipSellerDetails,
  startWith,
  updateSellerProfile,
  updateSellerProfileLoginUIConstraints,
  uploadBankImages,
  ...wizardEvents,
});

type Props = ConnectedProps<typeof connector> & ScreenProps<'SellerStoreInfoProfile'>;

interface State {
  /** The tabs hold what is known of the seller. */
  isFilled: boolean;
  activeTabIndex: number;
  /**
   * Set when the shop's save is about to be sent, not when the server has answered, or on opening
   * if a seller starts beyond the shop tab.
   */
  is_store_details_form_submitted: boolean;
  is_seller_details_form_submitted: boolean;
  is_area_serviceable: boolean;
  /** What a save needs first is under way. */
  isPreparing: boolean;
  hasJustSkipped: boolean;
}

/** Where somebody registers a shop, in three steps. */
class SellerLoginProfileView extends Component<Props, State> {
  override state: State = {
    isFilled: false,
    activeTabIndex: SHOP,
    is_store_details_form_submitted: false,
    is_seller_details_form_submitted: false,
    is_area_serviceable: false,
    isPreparing: false,
    hasJustSkipped: false,
  };

  /** Marks what the open tab lacks. */
  private markMissing?: () => void;

  override componentDidMount() {
    openWizards.add(this);
    void this.init();
  }

  override componentDidUpdate({ loading }: Props) {
    // The save can be that of a wizard that was left.
    if (loading && !this.props.loading) this.renew();
  }

  override componentWillUnmount() {
    openWizards.delete(this);
    // With two wizards open, the first to leave keeps the account for the other. Once the last is
    // gone, the next one calls fillWizard with undefined.
    if (!openWizards.size) knownAccount = undefined;
  }

  get flow() {
    const params = this.props.route.params ?? {};
    return { ...params, isSellers: params.screenType === 'sellerDrawer' };
  }

  get canGoBack() {
    return Boolean(this.flow.isBack) || this.props.show_back_arrow;
  }

  /**
   * The store's loading covers the request itself, isPreparing the waiting before it.
   */
  get isBusy() {
    return this.props.loading || this.state.isPreparing;
  }

  /** Whether each tab has all that it needs. */
  get complete() {
    const { is_store_detail_btn_enable, is_seller_detail_btn_enable, is_bank_detail_btn_enable } =
      this.props;
    return [is_store_detail_btn_enable, is_seller_detail_btn_enable, is_bank_detail_btn_enable];
  }

  /**
   * The record has to be filled before firstOpenTab() judges what is complete. A seller whose shop
   * is complete but whose own details are not gets tab 1, and the shop counts as submitted and its
   * area as served, so the button shows at once. Whoever is not a seller starts at tab 0.
   */
  init = async () => {
    const { isSellers } = this.flow;
    await this.fill();
    this.props.logOpened();
    if (isSellers) this.props.updateSellerProfileLoginUIConstraints({ [SHOW_BACK]: true });
    const activeTabIndex = isSellers ? this.props.firstOpenTab() : SHOP;
    const isShopSaved = activeTabIndex !== SHOP;
    this.setState({
      isFilled: true,
      activeTabIndex,
      is_area_serviceable: isShopSaved,
      is_store_details_form_submitted: isShopSaved,
    });
    if (this.props.customerListedSeller && !isShopSaved) this.props.publish(WELCOME);
  };

  async fill() {
    const account = await this.props.fillWizard(knownAccount);
    // A wizard that was left during the request must not set this: the last unmount has cleared
    // it, and a stale account would reach the next wizard.
    if (openWizards.has(this)) knownAccount = account;
  }

  /** Other pages change the account, too. */
  renew = () => {
    if (knownAccount) void this.fill();
  };

  goBack = () => {
    const { navigation, role } = this.props;
    if (this.canGoBack) navigation.goBack();
    if (role === 'user') navigation.navigate('DrawerBecomeVendor');
  };

  /**
   * A tab opens once the one before it is submitted and still complete. The two lists are shifted
   * against each other: BANK, 2, looks at isSaved[2] and complete[1], which both tell of the
   * seller tab. Emptying a required shop field therefore closes SELLER again.
   */
  isOpen = (tab: number) => {
    const { is_store_details_form_submitted, is_seller_details_form_submitted } = this.state;
    const isSaved = [true, is_store_details_form_submitted, is_seller_details_form_submitted];
    return tab === SHOP || Boolean(isSaved[tab] && this.complete[tab - 1]);
  };

  openTab = (activeTabIndex: number) => {
    if (activeTabIndex === this.state.activeTabIndex) return;
    // The check belongs to the form that goes away. It is cleared before the new form can hand
    // over its own.
    this.markMissing = undefined;
    this.setState({ activeTabIndex });
  };

  isAreaServiceable = (is_area_serviceable: boolean) => this.setState({ is_area_serviceable });

  holdSubmit = (submit: () => void) => {
    this.markMissing = submit;
  };

  /**
   * On an incomplete tab a press saves nothing and only marks what is missing. Otherwise the shop
   * tab first asks whether its pincode is served, and the bank tab first uploads its images; the
   * seller tab goes straight to save().
   */
  onSaveAndProceed = () => {
    const { activeTabIndex } = this.state;
    Keyboard.dismiss();
    if (!this.complete[activeTabIndex]) this.markMissing?.();
    else if (activeTabIndex === SHOP) {
      void this.prepare(this.props.isServed(this.props.pincode), this.saveShop);
    } else if (activeTabIndex === SELLER) this.saveSeller();
    else void this.prepare(this.props.uploadBankImages(), this.saveAll);
  };

  /**
   * Covers the tab meanwhile, so that what is saved is what was looked at. Who leaves the wizard by then
   * doesn't save.
   */
  async prepare<Result>(step: Promise<Result>, save: (result: Result) => void) {
    this.setState({ isPreparing: true });
    const result = await step;
    if (!openWizards.has(this)) return;
    // Has to come before save(result): saveShop and saveAll can end in another prepare(), which
    // sets the flag again for its own wait. Clearing it afterwards would uncover the tab too
    // early.
    this.setState({ isPreparing: false });
    save(result);
  }

  /** What other devices have saved stays, but for what was edited here. */
  save(firstForm: boolean, goOn: () => void) {
    void this.prepare(this.props.readSeller(), (account) => {
      if (!account) return;
      goOn();
      // Takes the fresh account beside the one that the record was last filled with, so
      // knownAccount may only be replaced after this call.
      this.props.startWith(account, knownAccount);
      knownAccount = account;
      void this.props.updateSellerProfile({ firstForm, account });
    });
  }

  /**
   * There are three answers: true goes on, false means that the area is not served, and undefined
   * asks to try again.
   */
  saveShop = (served: boolean | undefined) => {
    const { from_apply_for_seller, is_agreement_accepted, show_back_arrow } = this.props;
    if (!served) {
      const problem = served === false ? 'Area Not Serviceable' : 'Please try again';
      this.props.publish(AppConstants.ERROR, problem);
      return;
    }
    // Coming from the application always counts as new. Otherwise either the seller's drawer or
    // the back arrow is enough to count as a seller already, who isn't asked for the agreement.
    const isNewSeller = from_apply_for_seller || !(this.flow.isSellers || show_back_arrow);
    if (isNewSeller && !is_agreement_accepted) {
      this.props.updateSellerProfileLoginUIConstraints({ [AGREEMENT_VISIBLE]: true });
      return;
    }
    this.save(true, () => {
      this.setState({ is_store_details_form_submitted: true });
      this.openTab(SELLER);
      this.props.logShopFilled();
    });
  };

  saveSeller() {
    this.save(true, () => {
      this.setState({ is_seller_details_form_submitted: true });
      this.openTab(BANK);
      this.props.logSellerFilled();
    });
  }

  saveAll = (hasImages: boolean) => {
    if (hasImages) this.save(false, this.props.logBankFilled);
  };

  onSkip = () => {
    if (this.state.activeTabIndex === SELLER) void this.skipSeller();
    else this.save(false, this.skipBank);
  };

  skipSeller = async () => {
    this.openTab(BANK);
    this.props.logSellerSkipped();
    this.props.skipSellerDetails();
    // The bank tab has a Skip of its own in the same place. A second press 200 ms after the first
    // finds none, as render() leaves it out for 500 ms.
    this.setState({ hasJustSkipped: true });
    await delay(DOUBLE_PRESS_MS);
    this.setState({ hasJustSkipped: false });
  };

  skipBank = () => {
    this.props.logBankSkipped();
    this.props.skipBankDetails();
  };

  renderForm() {
    const { is_area_serviceable, activeTabIndex } = this.state;
    if (activeTabIndex === SELLER) return <SellerDetailsForm onSubmit={this.holdSubmit} />;
    if (activeTabIndex === BANK) return <BankDetailsForm onSubmit={this.holdSubmit} />;
    const { selected_pincode = false, screenType = '' } = this.flow;
    return (
      <StoreDetailsForm
        onSubmit={this.holdSubmit}
        is_area_serviceable={is_area_serviceable}
        is_pincode_available={this.isAreaServiceable}
        navigation={this.props.navigation}
        selected_pincode={selected_pincode}
        screenType={screenType}
      />
    );
  }

  /**
   * An incomplete tab turns the button grey but doesn't disable it, since the press is what marks
   * the missing fields.
   */
  renderButton() {
    const { activeTabIndex } = this.state;
    if (!this.state.is_area_serviceable && !this.flow.selected_pincode) return null;
    return (
      <MainButton
        label={activeTabIndex === BANK ? 'SUBMIT' : 'SAVE & PROCEED'}
        color={this.complete[activeTabIndex] ? Colors.green : Colors.orderExpiredGrayColor}
        onPress={this.onSaveAndProceed}
        isLoading={this.isBusy}
        disabled={this.props.image_loading}
      />
    );
  }

  override render() {
    const { role } = this.props;
    const { isFilled, activeTabIndex, hasJustSkipped } = this.state;
    const isByMistake = activeTabIndex === SHOP && role !== 'user' && !this.flow.isSellers;
    const canSkip =
      activeTabIndex !== SHOP && !this.complete[activeTabIndex] && !this.isBusy && !hasJustSkipped;
    return (
      <Page
        title={titles[activeTabIndex]}
        isShowLeftBtn={this.canGoBack || role === 'user'}
        onFocus={this.renew}
        onBack={this.goBack}
        {...(canSkip && { rightBtnTxt: 'Skip', onPressHeaderRight: this.onSkip })}
        foot={isFilled && this.renderButton()}
      >
        <WView flex>
          {isByMistake && <MistakeBar />}
          <WizardTabs active={activeTabIndex} isOpen={this.isOpen} onPress={this.openTab} />
          {isFilled && this.renderForm()}
          {(this.isBusy || !isFilled) && <CustomLoader isAbove />}
        </WView>
        <WizardAlerts isSellers={this.flow.isSellers} navigation={this.props.navigation} />
      </Page>
    );
  }
}

const Wizard = connector(SellerLoginProfileView);

/** A seller's registration is another than that of who signs up: opened as the other, it begins anew. */
export const SellerLoginProfile = (props: ScreenProps<'SellerStoreInfoProfile'>) => (
  <Wizard key={props.route.params?.screenType} {...props} />
);
