/*
 * Shows a buddy's account, bank details and reward histories, and asks for withdrawals. The
 * account and both histories are loaded at mounting and read back from one slice, which is reset
 * at unmounting. Questions and errors take the same way: they are written to one status field,
 * StatusAlert watches it, and `alertFor` decides what to show. A withdrawal therefore takes two
 * steps, first the question in the store, then the request when the user proceeds.
 */
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { BuddyInfo } from '@/model/records/earnings';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import {
  buddyRewardsWithdrawSlice,
  resetBuddyRewardsWithdrawState,
  updateBuddyRewardsWithdrawUIConstraints,
} from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { failureAlert, StatusAlert, type CustomAlertProps } from '@/ui/alerts';
import { Images, Strings } from '@/ui/assets';
import { Page } from '@/ui/pages';
import { MainButton, WRow, WText } from '@/ui/widgets';

import { AccountCard } from './AccountCard';
import { BankCard } from './BankCard';
import { buddyHistories } from './buddyHistories';
import {
  getBuddyInfo,
  getRewardsEarnData,
  getWithdrawRewards,
  reloadBuddyInfo,
  requestForWithdrawl,
} from './BuddyRewardsActions';
import { EarnBanner } from './EarnBanner';
import { Histories } from './Histories';
import { InfoStand } from './InfoStand';

/**
 * The lists and the account requests in BuddyRewardsActions.ts are given this same field, so one
 * StatusAlert serves them and the withdrawal question.
 */
const STATUS = AppConstants.BUDDY_REWARDS_WITHDRAW_REQUEST_STATUS;
/**
 * One shared object, so the mapped `buddy` stays the same reference while nothing is loaded. A new
 * {} each time would make `connect` render again at every store change.
 */
const NOTHING: BuddyInfo = {};

const connector = connect(
  (state: RootState) => {
    const rewards = buddyRewardsWithdrawSlice.read(state);
    return {
      buddy: rewards[AppConstants.BUDDY_REWARDS_WITHDRAW_BUDDY_DATA] ?? NOTHING,
      store_loading: rewards[AppConstants.BUDDY_REWARDS_WITHDRAW_STORE_REQUEST_LOADING],
      withdrawl_request_loading:
        rewards[AppConstants.BUDDY_REWARDS_WITHDRAW_REQUEST_FOR_WITHDRAW_LOADING],
    };
  },
  {
    getBuddyInfo,
    getRewardsEarnData,
    getWithdrawRewards,
    reloadBuddyInfo,
    requestForWithdrawl,
    resetBuddyRewardsWithdrawState,
    updateBuddyRewardsWithdrawUIConstraints,
  },
);

/** What a buddy earned with live events, and how it is paid out. */
class BuddyRewardsView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'DrawerBuddyRewards'>
> {
  /** What shows may be from before a withdrawal, or before another bank account was saved. */
  private isOutdated = false;

  /**
   * The three requests start together; none waits for another.
   */
  override componentDidMount() {
    this.loadBuddy();
    void this.props.getWithdrawRewards();
    void this.props.getRewardsEarnData();
  }

  /**
   * Keeps the data and the last status from being met by the next mounting of the page.
   */
  override componentWillUnmount() {
    this.props.resetBuddyRewardsWithdrawState();
  }

  /**
   * Serves the mounting, the retry and the refresh of the list. `void` drops the promise, so
   * callers have nothing to await.
   */
  loadBuddy = () => void this.props.getBuddyInfo();

  openBankDetails = () => {
    // Set on leaving, as this page is not told whether an account gets saved there.
    this.isOutdated = true;
    this.props.navigation.navigate('DrawerBankDetails', { screen: 'Buddy_Rewards' });
  };

  /**
   * Sends nothing yet. With an account number it stores a question, for a balance of 250 one that
   * names ₹250; without one it stores an error, so `withdraw` cannot be reached from the alert.
   */
  onWithdrawRequest = () => {
    const { zavuPointBalance, rewardBankDetails } = this.props.buddy;
    this.props.updateBuddyRewardsWithdrawUIConstraints({
      [STATUS]: rewardBankDetails?.accountNumber
        ? {
            status: AppConstants.REQUEST,
            message: `SEND WITHDRAWL REQUEST FOR ₹${zavuPointBalance || 0}?`,
          }
        : { status: AppConstants.ERROR, message: 'Please add bank details to proceed.' },
    });
  };

  withdraw = () => {
    // Marked before the outcome is known, so closing the alert of a failed request reads the
    // account anew.
    this.isOutdated = true;
    void this.props.requestForWithdrawl();
  };

  /**
   * Reloads at most once for each time the data became outdated. Closing an alert that has nothing
   * to do with a withdrawal or the bank details loads nothing.
   */
  closeFailure = () => {
    if (this.isOutdated) this.props.reloadBuddyInfo();
    this.isOutdated = false;
  };

  alertFor = (seen: SeenStatus): Partial<CustomAlertProps> | undefined => {
    // Only the withdrawal question on this page writes this status, so proceeding can mean nothing
    // else here.
    if (seen.status === AppConstants.REQUEST) {
      return {
        title: AppConstants.ARE_YOU_SURE,
        description: seen.message,
        onPressProceed: this.withdraw,
      };
    }
    const alert = failureAlert(seen);
    // The handler stands after the spread, so it replaces one that `failureAlert` may have set.
    // Where that gives no alert, neither does this.
    return alert && { ...alert, onPressSingleClose: this.closeFailure };
  };

  /**
   * Histories puts this into the header of the list, so it scrolls with the rows. The children are
   * created whatever InfoStand does with them, so they must cope with the empty NOTHING; hence the
   * defaults.
   */
  renderBuddy() {
    const { buddy, store_loading, withdrawl_request_loading } = this.props;
    // Both amounts go through Number before they are compared, because as strings '90' would not
    // be less than '100'. A balance of 90 with a limit of 100 disables the button, and one of
    // exactly 100 enables it.
    const { userName, zavuPointBalance = 0, withdrawMinLimit = 0 } = buddy;
    return (
      <InfoStand info={buddy} isLoading={store_loading} onRetry={this.loadBuddy}>
        <AccountCard
          photo={buddy.photo}
          name={buddy.name}
          facts={[userName && `@${userName}`]}
          label="Available balance to withdraw :"
          balance={zavuPointBalance}
        />
        <EarnBanner limit={buddy.zavuWithdrawDailyLimit} />
        <BankCard account={buddy.rewardBankDetails ?? {}} onOpen={this.openBankDetails} />
        <MainButton
          label="WITHDRAW REQUEST"
          onPress={this.onWithdrawRequest}
          isLoading={withdrawl_request_loading}
          disabled={Number(zavuPointBalance) < Number(withdrawMinLimit)}
        />
        <WRow dial={5} style={styles.hint}>
          {Images.AddAgentDescriptionIcon}
          <WText type="note" lines={0} style={styles.shrinking}>
            {`Minimum balance required for Withdrawal is ₹${withdrawMinLimit}`}
          </WText>
        </WRow>
      </InfoStand>
    );
  }

  override render() {
    return (
      <Page title={Strings.rewards_withdraw}>
        <Histories histories={buddyHistories} top={this.renderBuddy()} onRefresh={this.loadBuddy} />
        <StatusAlert slice={buddyRewardsWithdrawSlice} field={STATUS} alertFor={this.alertFor} />
      </Page>
    );
  }
}

export const BuddyRewards = connector(BuddyRewardsView);

const styles = StyleSheet.create({
  hint: { gap: Utils.scaleSize(6) },
  shrinking: { flexShrink: 1 },
});
