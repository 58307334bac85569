import { omit } from 'es-toolkit/object/omit';
import { isEqual } from 'es-toolkit/predicate/isEqual';

import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import type { SellerProfileBody } from '@/services/api/endpoints/accounts';
import { defineForm, type FormOf } from '@/state/forms';
import { sellerProfileLoginSlice } from '@/state/slices';
import type { AppThunk, RootState } from '@/state/store';
import { addressOf } from '@/state/uploads';

import { payoutForm } from './bank/payoutForm';
import { isBankComplete, isSellerComplete } from './completeness';
import { pickupForm } from './pickup/pickupForm';
import { sellerForm } from './seller/sellerForm';
import { numberOf } from './sellerNumber';
import { shopForm } from './shop/shopForm';

/** What no tab demands. */
const otherFields = defineForm(
  sellerProfileLoginSlice,
  {
    phone: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_PHONE_NUMBER,
    hearAboutUs: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_HEAR_ABOUT_US,
    hearAboutUsText: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_HEAR_ABOUT_US_TEXT,
  },
  [['hearAboutUs', 'hearAboutUsText']],
);

/** What the wizard holds, as the server keeps it. */
export function profileOf(
  state: RootState,
  isComplete: boolean,
  account: LoginRecord,
): Omit<SellerProfileBody, 'userId'> {
  const shop = shopForm.read(state);
  const place = pickupForm.read(state);
  const seller = sellerForm.read(state);
  const payout = payoutForm.read(state);
  const { hearAboutUs, hearAboutUsText } = otherFields.read(state);
  const name = shop.owner || shop.name;
  const number = numberOf(account);
  return {
    userType: 'semivendor',
    role: 'semivendor',
    name,
    whatsAppNumber: shop.whatsApp,
    email: shop.email ?? '',
    storeName: shop.name,
    ...number,
    mainCategory: shop.category,
    storeLogo: addressOf(shop.logo) || null,
    storeAddress: {
      pincode: place.pincode,
      address1: place.house,
      address2: place.street,
      nearBy: place.landmark,
      state: place.state,
      // The couriers know the city by this name only.
      city: place.city === 'Mumbai Suburban' ? 'Mumbai' : place.city,
      country: place.country || 'India',
      latitude: place.latitude || '',
      longitude: place.longitude || '',
      contactPersonName: name,
      contactPersonMobile: number.mobile,
    },
    hearAboutUs: hearAboutUs || null,
    hearAboutUsOtherText: hearAboutUsText || null,
    kycDetail: {
      gstNumber: seller.gstin,
      gstEnrollmentNumber: seller.enrolment,
      aadharNumber: seller.identity || null,
      aadharImage: addressOf(seller.identityPicture) || null,
      panNumber: seller.pan,
      companyName: seller.company,
      signature: addressOf(seller.signature) || null,
    },
    bankDetails: {
      accountName: payout.holder,
      accountNumber: payout.number,
      accountBankName: payout.bank,
      accountIfscCode: payout.ifsc,
      accountCancleCheque: payout.proof,
    },
    accountCancleChequeUpload: addressOf(payout.picture),
    addressProofPic: addressOf(seller.addressProof) || null,
    gstNumberPic: addressOf(seller.gstPicture) || null,
    shopPanImage: addressOf(seller.panPicture) || null,
    fssaiLicense: seller.fssai,
    upiId: payout.upi,
    qrCodeImage: addressOf(payout.qrCode),
    isProfileComplete: isComplete,
    isProfileSkip: !isComplete,
  };
}

/** What the wizard holds is saved by now: nothing of it is an edit any more. */
export const settleWizard = (): AppThunk => (dispatch, getState) => {
  const settle = <Values extends object>(form: FormOf<Values>) =>
    dispatch(form.settle(form.read(getState())));
  settle(shopForm);
  settle(pickupForm);
  settle(sellerForm);
  settle(payoutForm);
  settle(otherFields);
};

/**
 * What an unfinished tab holds is no edit: half a bank account gives way to one that another device has
 * saved. So does one whose picture is on this device only. The shop's tab has the owner, too.
 */
const settleUnfinished = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const seller = sellerForm.read(state);
  const payout = payoutForm.read(state);
  if (!isSellerComplete(state)) dispatch(sellerForm.settle(omit(seller, ['owner'])));
  if (!isBankComplete(state) || !addressOf(payout.picture)) dispatch(payoutForm.settle(payout));
};

/**
 * Fills the wizard with what is known of the seller. With the account that it was filled with before,
 * it leaves alone what was edited there.
 */
export const startWith =
  (account: LoginRecord, former?: LoginRecord): AppThunk =>
  (dispatch) => {
    // As long as nothing is new, what is being typed stays an edit.
    if (isEqual(account, former)) return;
    if (former) dispatch(settleUnfinished());
    const fill = <Values extends object>(
      form: FormOf<Values>,
      valuesOf: (account: LoginRecord) => Partial<Values>,
    ) => dispatch(form.start(valuesOf(account), former && valuesOf(former)));

    fill(shopForm, (seller) => ({
      name: seller.storeName,
      owner: seller.name,
      whatsApp: seller.whatsAppNumber,
      email: seller.email,
      category: seller.mainCategory,
      logo: seller.storeLogo,
    }));
    fill(pickupForm, ({ storeAddress: place }) => ({
      latitude: place?.latitude,
      longitude: place?.longitude,
      pincode: place?.pincode?.toString(),
      city: place?.city,
      state: place?.state,
      house: place?.address1,
      street: place?.address2,
      landmark: place?.nearBy,
      country: place?.country,
      title: place?.city,
      detail: place?.address2,
    }));
    fill(sellerForm, ({ kycDetail: kyc, ...seller }) => ({
      owner: seller.name,
      identity: kyc?.aadharNumber,
      fssai: seller.fssaiLicense,
      identityPicture: kyc?.aadharImage,
      addressProof: seller.addressProofPic,
      // Who has a GSTIN may have typed an enrolment number before.
      isEnrolled: Boolean(kyc?.gstEnrollmentNumber && !kyc.gstNumber),
      gstin: kyc?.gstNumber,
      enrolment: kyc?.gstEnrollmentNumber,
      pan: kyc?.panNumber,
      company: kyc?.companyName,
      gstPicture: seller.gstNumberPic,
      panPicture: seller.shopPanImage,
      signature: kyc?.signature,
    }));
    fill(payoutForm, ({ bankDetails: bank, ...seller }) => ({
      holder: bank?.accountName,
      number: bank?.accountNumber,
      bank: bank?.accountBankName,
      ifsc: bank?.accountIfscCode,
      proof: bank?.accountCancleCheque,
      picture: seller.accountCancleChequeUpload,
      upi: seller.upiId,
      qrCode: seller.qrCodeImage,
    }));
    fill(otherFields, (seller) => ({
      phone: seller.mobile || seller.phone,
      hearAboutUs: seller.hearAboutUs,
      hearAboutUsText: seller.hearAboutUsOtherText,
    }));
  };
