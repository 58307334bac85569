/*
 * Compares what a write through one of three stores, an app's and two pages' over it, shows in the
 * others. Pages hold their own order form, while the actions of slices that no page owns go on to
 * the app, and the address book in a page's record leads to the app's. The last test follows one
 * order from two presses to its reply, past a closed page.
 */
import { AppConstants } from '@/model/constants';

import { createPageStore, type PageStore } from './pageStore';
import { isPageKept, request } from './requests';
import {
  addOrderSlice,
  addressSlice,
  homeSlice,
  updateAddOrderUIConstraints,
  updateAddressUIConstraints,
  updateHomeUIConstraints,
  updateUserUIConstraints,
} from './slices';
import { watchStatus } from './statuses';
import { createToviStore, type ToviStore } from './store';

const { ADD_ORDER_CUSTOMER_NAME: NAME, ADD_ORDER_REQUEST_STATUS: STATUS } = AppConstants;

let app: ToviStore;
let page: PageStore;
let other: PageStore;
beforeEach(() => {
  app = createToviStore();
  page = createPageStore(app);
  other = createPageStore(app);
});

const nameIn = (store: ToviStore) => addOrderSlice.read(store.getState())[NAME];
const write = (store: ToviStore, name: string) =>
  store.dispatch(updateAddOrderUIConstraints({ [NAME]: name }));

test('each page has its own form, and all have the rest of the app', () => {
  write(app, 'Call');
  write(page, 'Meera');
  other.dispatch(updateHomeUIConstraints({ [AppConstants.HOME_PAGE_NUMBER]: 7 }));
  // 'Call' reaches neither page: their records begin with the slice's start values, so the
  // untouched one still has ''.
  expect([app, page, other].map(nameIn)).toEqual(['Call', 'Meera', '']);
  expect(homeSlice.read(page.getState())[AppConstants.HOME_PAGE_NUMBER]).toBe(7);
  // What nobody has changed is not drawn again.
  expect(page.getState()).toBe(page.getState());
});

test('an address is entered on one page, and the address book is the same on all, also after one closed', () => {
  const { ADDRESS_NAME, ADDRESS_DATA } = AppConstants;
  const addresses = () => [page, other, app].map((store) => addressSlice.read(store.getState()));
  page.dispatch(updateAddressUIConstraints({ [ADDRESS_NAME]: 'Meera' }));
  // Closing copies the records, and a plain copy would freeze the address book at its value of
  // that moment. The loop therefore writes through the closed page first.
  page.close();
  for (const store of [page, app]) {
    const book = [{ _id: 'home' }];
    store.dispatch(updateAddressUIConstraints({ [ADDRESS_DATA]: book }));
    expect(addresses().every((record) => record[ADDRESS_DATA] === book)).toBe(true);
  }
  // What was pressed there goes on with what was typed.
  expect(addresses().map((record) => record[ADDRESS_NAME])).toEqual(['Meera', '', '']);
});

test('a page hears of its own statuses, in their order with those of the app', () => {
  const heard: string[] = [];
  const hear = ({ status }: { status: string }) => void heard.push(status);
  watchStatus(page, addOrderSlice, STATUS, hear);
  watchStatus(page, homeSlice, AppConstants.HOME_REQUEST_STATUS, hear);
  const tell = (store: ToviStore, status: string) =>
    store.dispatch(updateAddOrderUIConstraints({ [STATUS]: { status } }));
  // The stores share their subscribers, so this write wakes those of `page` too, which must find
  // their own record unchanged.
  tell(other, 'of the other page');
  tell(page, 'first');
  app.dispatch(
    updateHomeUIConstraints({ [AppConstants.HOME_REQUEST_STATUS]: { status: 'second' } }),
  );
  tell(page, 'third');
  expect(heard).toEqual(['first', 'second', 'third']);
});

test('an order is sent once, keeps its page until the answer, and is of no use to a closed one', async () => {
  const replies: ((reply: object) => void)[] = [];
  const callback = jest.fn();
  const send = () =>
    request(addOrderSlice, {
      once: 'create order',
      keepsPage: true,
      fills: AppConstants.ADD_ORDER_DATA,
      send: () => new Promise<object>((resolve) => replies.push(resolve)),
      find: async () => ({}),
      success: () => true,
      callback,
    });
  const sent = page.dispatch(send());
  // The first order is still open, so this one has to end without calling `send`: a second call
  // would wait for a reply that the test doesn't give.
  await other.dispatch(send());
  expect(replies).toHaveLength(1);
  expect([page, other].map(isPageKept)).toEqual([true, false]);
  const signIn = (token?: string) =>
    app.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: { token } }));
  signIn('next account');
  expect(isPageKept()).toBe(false);
  // Takes the token away again before the reply, so that `callback` stays silent because of the
  // closed page, not because of another account.
  signIn();

  page.close();
  replies[0]?.({});
  await sent;
  expect(callback).not.toHaveBeenCalled();
  expect(isPageKept()).toBe(false);
});
