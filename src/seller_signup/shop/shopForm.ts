/*
 * Ties the names of the shop's fields to their keys in the wizard's slice, and finds what is wrong
 * with their values.
 */
import { AppConstants } from '@/model/constants';
import { defineForm, type ValuesOf } from '@/state/forms';
import { sellerProfileLoginSlice } from '@/state/slices';
import { addressOf } from '@/state/uploads';
import { findErrors } from '@/ui/forms';

export const shopForm = defineForm(sellerProfileLoginSlice, {
  name: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_STORE_NAME,
  owner: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_OWNER_NAME,
  whatsApp: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_WHATSAPP_NUMBER,
  email: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_EMAIL,
  category: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_CATEGORY_SELECTED,
  logo: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_LOGO,
});

export type ShopValues = ValuesOf<typeof shopForm>;

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;
/**
 * Exactly ten digits, so a number with a country code fails.
 */
const MOBILE = /^\d{10}$/;

/**
 * The logo is judged by its address from addressOf, not by the picked file itself.
 */
export const findShopErrors = (values: ShopValues) =>
  findErrors({ ...values, logo: addressOf(values.logo) }, shopForm.names, {
    email: EMAIL.test(values.email ?? '') ? undefined : 'Please Enter Valid Email!',
    whatsApp: MOBILE.test(values.whatsApp) ? undefined : 'Please Enter valid Number!',
  });
