/*
 * Makes the actions that report each step of the wizard to Firebase and WebEngage. The wizard
 * binds them to dispatch and passes most of them to save() as part of its follow-up, so they run
 * before the profile is sent and don't tell whether the server took it.
 */
import {
  firebaseAnalyticsAction,
  webEngageEventsLog,
  webEngageUsersTrackingLog,
} from '@/analytics';
import { AppConstants } from '@/model/constants';
import { sellerProfileLoginSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { shopForm } from '../shop/shopForm';

/** Stands for the answer of sellers who don't tell how they heard of the app. */
const NO_ANSWER = 'ToviTeam';

/** What is recorded of a seller's way through the wizard. */
export const wizardEvents = {
  logOpened: () => webEngageEventsLog('Apply for seller'),

  // Reads the store when it is dispatched. In save() that is before startWith() touches the
  // record, so what was typed is what gets reported.
  logShopFilled: (): AppThunk => (dispatch, getState) => {
    const { name, owner, category } = shopForm.read(getState());
    const wizard = sellerProfileLoginSlice.read(getState());
    const number = wizard[AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_PHONE_NUMBER];
    // An empty answer falls back as well as a missing one, because of the ||.
    const source =
      wizard[AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_HEAR_ABOUT_US] || NO_ANSWER;
    dispatch(firebaseAnalyticsAction('apply_for_seller_store_details_complete'));
    dispatch(firebaseAnalyticsAction('apply_for_seller_source', '', '', '', source));
    dispatch(
      webEngageEventsLog('Shop information', {
        'Shop Name': name,
        'Shop owner name': owner,
        'Shop category': category,
      }),
    );
    // The source is part of the event's name: without an answer it is 'Seller signup ToviTeam'.
    dispatch(webEngageEventsLog(`Seller signup ${source}`));
    dispatch(webEngageUsersTrackingLog({ name: owner, number }));
  },

  logSellerFilled: (): AppThunk => (dispatch) => {
    dispatch(firebaseAnalyticsAction('apply_for_seller_kyc_complete'));
    dispatch(webEngageEventsLog('Seller details'));
  },

  logBankFilled: (): AppThunk => (dispatch) => {
    dispatch(firebaseAnalyticsAction('apply_for_seller_submit'));
    dispatch(webEngageEventsLog('Bank Details'));
    dispatch(webEngageEventsLog('Seller final submit'));
  },

  logSellerSkipped: () => firebaseAnalyticsAction('apply_for_seller_skip_kyc'),

  logBankSkipped: () => firebaseAnalyticsAction('apply_for_seller_skip_bank_details'),
};
