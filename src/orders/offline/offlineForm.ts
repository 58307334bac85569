/*
 * Defines the offline order form over the add-order slice: which values are checked, what makes
 * them wrong and how the form starts. The values live in the store, and findOfflineErrors is a
 * plain function of them, so it can run without a screen.
 */
import { isEmptyObject } from 'es-toolkit/predicate/isEmptyObject';

import { AppConstants } from '@/model/constants';
import { defineForm, type ValuesOf } from '@/state/forms';
import { unsetStatus } from '@/state/requestStatus';
import { addOrderSlice, updateAddOrderUIConstraints } from '@/state/slices';
import { findErrors, mobileError, REQUIRED } from '@/ui/forms';

import { isOrderReady } from '../goods/goodsForm';
import { goodsAmount } from '../rules';

/** What the form checks. The rest has a value from the beginning. */
export const offlineForm = defineForm(addOrderSlice, {
  name: AppConstants.ADD_ORDER_CUSTOMER_NAME,
  phone: AppConstants.ADD_ORDER_CUSTOMER_PHONE_NUMBER,
  addedBy: AppConstants.ADD_ORDER_ADD_ADDRESS,
  address: AppConstants.ADD_ORDER_CUSTOMER_ADDRESS,
  goods: AppConstants.ADD_ORDERS,
  count: AppConstants.ADD_ORDER_COUNT,
});

export type OfflineValues = ValuesOf<typeof offlineForm>;

const LENGTH = 'Number must be of 10 digits!';

/**
 * The goods must come to at least 1 in all: one of 0.40 and one of 0.50 are too little together,
 * though both have a price.
 */
export const isWorthwhile = (goods: OfflineValues['goods']) => goodsAmount(goods) >= 1;

/**
 * The form starts with `{}` as address, which is truthy, so emptiness has to be tested as well.
 */
export const hasAddress = (address: OfflineValues['address']) =>
  Boolean(address) && !isEmptyObject(address);

export function findOfflineErrors(values: OfflineValues) {
  // Goods are undefined in a fresh form. The default lets the checks below treat that as an empty
  // list.
  const { phone, addedBy, address, goods = [], count } = values;
  const isComplete = isOrderReady(goods, count) && isWorthwhile(goods);
  // Name and phone are required in any case. An address is demanded when the seller adds it; if
  // the buyer does, it may stay empty. Whatever mobileError finds is replaced by the one text
  // about ten digits.
  return findErrors(values, ['name', 'phone'], {
    phone: mobileError(phone) && LENGTH,
    address: addedBy === 'seller' && !hasAddress(address) ? REQUIRED : undefined,
    // The list says what its rows lack.
    goods: isComplete ? undefined : REQUIRED,
  });
}

/** The form as it opens. What was created with it stays for the pages that pay and share it. */
export const emptyOfflineForm = () =>
  updateAddOrderUIConstraints({
    [AppConstants.ADD_ORDER_REQUEST_LOADING]: false,
    [AppConstants.ADD_ORDER_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.ADD_ORDER_ERRORS]: [],
    [AppConstants.ADD_ORDER_DESCRIPTION]: '',
    [AppConstants.ADD_ORDER_AMOUNT]: '',
    [AppConstants.ADD_ORDER_ADDRESS]: '',
    [AppConstants.ADD_ORDER_CUSTOMER_PHONE_NUMBER]: '',
    [AppConstants.ADD_ORDER_CUSTOMER_NAME]: '',
    [AppConstants.ADD_ORDER_CUSTOMER_ADDRESS]: {},
    [AppConstants.ADD_ORDER_CUT_OFF_TIME]: 3,
    [AppConstants.ADD_ORDER_WEIGHT]: 3,
    [AppConstants.ADD_ORDER_ADD_ADDRESS]: 'seller',
    [AppConstants.ADD_ORDER_PAYMENT_MODE]: 'self',
    [AppConstants.ADD_ORDERS]: undefined,
  });
