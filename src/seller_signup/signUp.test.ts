/*
 * Tests the seller wizard against a real store, from filling it with an account to saving the
 * profile. Network state, push tokens, sign-out, the profile service and uploads are mocked, so a
 * test decides what each request answers and when. Most checks compare what profileOf would send,
 * which covers the forms, the slices and the merging of accounts in one go. Before each test the
 * stored login is cleared, a new store is made and the same seller is signed in.
 */
import { omit } from 'es-toolkit/object/omit';

import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import type { UploadedFile } from '@/model/records/files';
import type { PickedFile } from '@/platform/media/pictures';
import { ApiService } from '@/services/api';
import { uploadFile } from '@/services/api/uploads';
import { ToviStorage } from '@/services/storage';
import { signedIn } from '@/state/signedIn';
import { deviceSlice, sellerProfileLoginSlice, updateUserUIConstraints } from '@/state/slices';
import { createToviStore, type AppThunk, type ToviStore } from '@/state/store';
import { addressOf } from '@/state/uploads';

import { payoutForm } from './bank/payoutForm';
import { pickupForm } from './pickup/pickupForm';
import { sellerForm } from './seller/sellerForm';
import { profileOf, startWith } from './sellerProfile';
import {
  fillWizard,
  readSeller,
  skipBankDetails,
  skipSellerDetails,
  updateSellerProfile,
  uploadImage,
} from './SellerProfileActions';
import { shopForm } from './shop/shopForm';

jest.mock('@/platform/network/network', () => ({ isConnected: () => Promise.resolve(true) }));
jest.mock('@/session/pushToken', () => ({ leavePushToken: jest.fn() }));
jest.mock('@/session/signOut', () => ({ logout: jest.fn() }));
// The whole module is replaced, so these two methods are all of ApiService that the tested code
// can call.
jest.mock('@/services/api', () => ({
  ApiService: { GetUserProfileDetail: jest.fn(), UpdateProfile: jest.fn() },
}));
jest.mock('@/services/api/uploads', () => ({ uploadFile: jest.fn() }));

/**
 * A record with nearly every part filled in. The GSTIN is empty while the enrolment number is set,
 * which is the case in which the seller counts as enrolled. The tests derive their variants by
 * spreading or omitting parts of it.
 */
const seller: LoginRecord = {
  _id: 'account-ravi',
  role: 'semivendor',
  token: 'T',
  name: 'Ravi',
  email: 'ravi@tovi.example',
  mobile: '5100000099',
  phone: '+915100000099',
  whatsAppNumber: '5100000098',
  storeName: 'Ravi Lamps',
  storeLogo: 'logo.png',
  mainCategory: 'Grocery',
  storeAddress: {
    address1: 'Shop 3',
    address2: 'Mint Lane, Old Bazaar',
    nearBy: 'Clock tower',
    city: 'Sundarpur',
    state: 'Haryana',
    country: 'India',
    pincode: '122591',
    latitude: 28.4,
    longitude: 76.8,
  },
  hearAboutUs: 'Others',
  hearAboutUsOtherText: 'A poster',
  kycDetail: {
    aadharNumber: '123412341234',
    aadharImage: 'aadhar.png',
    panNumber: 'ABCDE1234F',
    gstNumber: '',
    gstEnrollmentNumber: '06ABCDE1234F1Z5',
    companyName: 'Lamps & Co',
    signature: 'signature.png',
  },
  fssaiLicense: '12345678901234',
  shopPanImage: 'pan.png',
  gstNumberPic: 'gst.png',
  addressProofPic: 'address.png',
  bankDetails: {
    accountName: 'Ravi',
    accountNumber: '001122',
    accountBankName: 'Town Bank',
    accountIfscCode: 'TOWN0001234',
    accountCancleCheque: 'Passbook cover',
  },
  accountCancleChequeUpload: 'passbook.png',
  upiId: 'ravi@tovibank',
  qrCodeImage: 'qr.png',
};

/**
 * The same mock under a typed name. Answers set on it outlast a test unless they are reset, so the
 * tests that count calls begin with mockReset.
 */
const saved = jest.mocked(ApiService.UpdateProfile);

/**
 * Replaced before each test. The helpers below read the variable when they are called, so they see
 * the current store.
 */
let store: ToviStore;
const wizard = () => sellerProfileLoginSlice.read(store.getState());
/**
 * Builds the profile from the wizard and the signed-in account without sending anything.
 */
const profile = () => profileOf(store.getState(), true, signedIn(store.getState()));

// The storage outlives a store, so it is cleared first; otherwise half a profile kept by one test
// could fill the wizard of the next. signInAs is declared further down, which works because this
// callback runs only after the module has been evaluated.
beforeEach(async () => {
  await ToviStorage.clearToviLoginData();
  store = createToviStore();
  signInAs(seller);
});

// A round trip: whatever startWith puts into the forms must come out of profileOf unchanged. The
// id and the token are left out of the comparison.
it('sends back all that the wizard began with', () => {
  store.dispatch(startWith(seller));
  expect(profile()).toMatchObject(omit(seller, ['_id', 'token']));
});

/**
 * Writes the account straight into the state, with no login request, and replaces the one that was
 * there.
 */
const signInAs = (account: LoginRecord) =>
  store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: account }));

// Either of phone and mobile is enough to derive the other. A mobile of 915100000099 loses its
// leading 91, the code +49 is kept, and an account without a number yields the bare +91 and an
// empty mobile.
test.each<[LoginRecord, object]>([
  [{ mobile: '5100000099' }, { phone: '+915100000099', mobile: '5100000099' }],
  [{ phone: '+915100000099' }, { phone: '+915100000099', mobile: '5100000099' }],
  [{ mobile: '915100000099' }, { phone: '+915100000099', mobile: '5100000099' }],
  [
    { countryCode: '+49', mobile: '15123456789', phone: '+4915123456789' },
    { countryCode: '+49', mobile: '15123456789', phone: '+4915123456789' },
  ],
  [{}, { countryCode: '+91', phone: '+91', mobile: '' }],
])('the account %o gives the shop %o', (account, sent) => {
  signInAs(account);
  expect(profile()).toMatchObject(sent);
});

// Missing values differ by field: a logo goes out as null, a QR picture and a latitude as empty
// strings. The city "Mumbai Suburban" is sent as "Mumbai", and the country is filled in as India.
test.each<[LoginRecord, object]>([
  [{ storeName: 'Ravi Lamps' }, { name: 'Ravi Lamps', storeLogo: null, qrCodeImage: '' }],
  [
    { storeAddress: { city: 'Mumbai Suburban' } },
    { storeAddress: { city: 'Mumbai', country: 'India', latitude: '' } },
  ],
])('of %o it sends %o', (known, sent) => {
  store.dispatch(startWith(known));
  expect(profile()).toMatchObject(sent);
});

// The enrolment number is there in both rows; only an empty GSTIN makes the seller enrolled.
test.each([
  ['', true],
  ['06ABCDE1234F1Z5', false],
])(
  'with an enrolment number and the GSTIN "%s", the seller goes by the first: %s',
  (gstNumber, isEnrolled) => {
    store.dispatch(startWith({ kycDetail: { ...seller.kycDetail, gstNumber } }));
    expect(sellerForm.read(store.getState()).isEnrolled).toBe(isEnrolled);
  },
);

/**
 * Builds a picked file that is not uploaded yet. Only the path differs from one name to another.
 */
const picture = (name: string): PickedFile => ({
  path: `file:///${name}.jpg`,
  mime: 'image/jpeg',
  size: 1,
  width: 1,
  height: 1,
});

describe('pictures', () => {
  /** Picks a picture, and resolves with what ends its upload. */
  async function pick(kind: 'logo' | 'aadhar_card', name: string) {
    // Does nothing until uploadFile is called; then the promise below puts its own function here.
    let end: (file?: UploadedFile) => void = () => undefined;
    // Each pick queues a promise of its own, so the tests can end uploads in another order than
    // they began.
    jest.mocked(uploadFile).mockImplementationOnce(
      () =>
        new Promise((resolve, reject) => {
          // With a file the upload succeeds; without one it fails.
          end = (file) => (file ? resolve(file) : reject(new Error()));
        }),
    );
    const picked = picture(name);
    if (kind === 'logo') store.dispatch(shopForm.write({ logo: picked }));
    else store.dispatch(sellerForm.write({ identityPicture: picked }));
    // Kept without awaiting, since the upload stays open until the test ends it.
    const upload = store.dispatch(uploadImage(kind, picked));
    // Gives the thunk a turn to go on before the test does.
    await Promise.resolve();
    // Waits for the whole thunk and not just the upload, so the store has its final state when the
    // test looks at it.
    return async (file?: UploadedFile) => {
      end(file);
      await upload;
    };
  }

  const isLoading = () => wizard()[AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_IMAGE_LOADING];

  // The second logo is stored first and the first one last, yet second.png stays, because the late
  // file belongs to a choice that has been replaced. Loading remains true, as the third upload is
  // still open.
  it('are being stored until the last one is, and a late one replaces no newer choice', async () => {
    const endFirst = await pick('logo', 'first');
    const endSecond = await pick('logo', 'second');
    const endAadhaar = await pick('aadhar_card', 'aadhaar');
    await endSecond({ file_url: 'second.png' });
    await endFirst({ file_url: 'first.png' });
    expect(addressOf(shopForm.read(store.getState()).logo)).toBe('second.png');
    expect(isLoading()).toBe(true);

    // Skipping ends the loading at once, although an upload is still running. Its late result must
    // not bring the skipped picture back, hence the null below.
    store.dispatch(skipSellerDetails());
    expect(isLoading()).toBe(false);
    await endAadhaar({ file_url: 'aadhaar.png' });
    expect(profile().kycDetail?.aadharImage).toBeNull();
  });

  // After a failed upload the form holds only a file on this device, so the profile sends null and
  // the status carries the error.
  it('that are not stored are not sent', async () => {
    const end = await pick('logo', 'first');
    await end();
    expect(profile().storeLogo).toBeNull();
    expect(wizard()[AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_REQUEST_STATUS]).toEqual({
      status: 'error',
      message: 'Upload image issue',
    });
  });
});

describe('saving', () => {
  // Tells whether the device counts as logged in, which in these tests comes about only when the
  // last form is saved.
  const isSellers = () => deviceSlice.read(store.getState())[AppConstants.DEVICE_IS_LOGGED_IN];

  // With firstForm true, the answer is kept for the next wizard but does not reach the signed-in
  // account, which still has the old shop name.
  it('keeps half a profile for the next wizard, and leaves the account as it is', async () => {
    await ToviStorage.storeToviLoginData(seller);
    // A picture that was removed is missing in the answer.
    const user = { ...omit(seller, ['gstNumberPic']), storeName: 'New Lamps' };
    saved.mockResolvedValue({ success: true, user });
    await store.dispatch(updateSellerProfile({ firstForm: true, account: seller }));
    expect(signedIn(store.getState()).storeName).toBe('Ravi Lamps');
    expect(isSellers()).toBe(false);

    // Filled without an argument, the wizard takes up the kept profile. The removed picture stays
    // null and is not restored from the signed-in account, which still has it.
    await store.dispatch(fillWizard());
    expect(profile()).toMatchObject({ storeName: 'New Lamps', gstNumberPic: null });
  });

  // Spreading the seller copies only the top level, so the rows below need these parts to change
  // one nested value and keep the rest.
  const { bankDetails, kycDetail, storeAddress } = seller;
  // Number and proof change together here, so a mixture of two accounts would show up.
  const otherAccount = {
    bankDetails: { ...bankDetails, accountNumber: '009' },
    accountCancleChequeUpload: 'other.png',
  };

  // Each row holds a title, an edit in this wizard, the changes made elsewhere and the expected
  // profile. Values that belong together are taken together: after the number 009 is typed here,
  // the bank code and proof from elsewhere are not mixed in, while the UPI id, which stands alone,
  // is. A group that is incomplete here, such as an account without a bank code, gives way to the
  // one from elsewhere.
  test.each<[string, AppThunk, LoginRecord, LoginRecord]>([
    [
      'single values',
      shopForm.write({ name: 'Typed Lamps' }),
      { storeName: 'Other Lamps', whatsAppNumber: '5100000077' },
      { storeName: 'Typed Lamps', whatsAppNumber: '5100000077' },
    ],
    [
      'an account with its bank and proof',
      payoutForm.write({ number: '009' }),
      {
        bankDetails: { ...bankDetails, accountIfscCode: 'CITY0001234' },
        accountCancleChequeUpload: 'city.png',
        upiId: 'new@tovibank',
      },
      {
        bankDetails: { ...bankDetails, accountNumber: '009' },
        accountCancleChequeUpload: 'passbook.png',
        upiId: 'new@tovibank',
      },
    ],
    [
      'a place with its house',
      pickupForm.write({ house: 'Shop 4' }),
      { storeAddress: { ...storeAddress, pincode: '122592', latitude: 28.5 } },
      { storeAddress: { ...storeAddress, address1: 'Shop 4' } },
    ],
    [
      'a whole account, but no half one,',
      payoutForm.write({ number: '00', ifsc: '', upi: 'typed@tovibank' }),
      otherAccount,
      { ...otherAccount, upiId: 'typed@tovibank' },
    ],
    [
      'an account, but none whose proof is on this device only,',
      payoutForm.write({ number: '00', picture: picture('passbook') }),
      otherAccount,
      otherAccount,
    ],
    [
      'a whole identity, but no half one,',
      sellerForm.write({ owner: 'Typed', identity: '1234', company: 'Typed & Co' }),
      { name: 'Other', kycDetail: { ...kycDetail!, aadharNumber: '999912341234' } },
      {
        name: 'Typed',
        kycDetail: { ...kycDetail!, aadharNumber: '999912341234', companyName: 'Typed & Co' },
      },
    ],
    [
      'what was skipped here',
      skipBankDetails(),
      { bankDetails: { ...bankDetails, accountNumber: '009' } },
      { bankDetails: { ...bankDetails, accountNumber: '009' }, upiId: '' },
    ],
  ])('takes %s from one device or the other', async (_, edit, elsewhere, saves) => {
    // Keeps what the wizard was first filled with. Handed to the second call, it lets an edit be
    // told from a value that was merely there from the start.
    const former = await store.dispatch(fillWizard());
    store.dispatch(edit);
    // Stands for the account as another device has left it. It comes after the edit, so both sides
    // have changed since the first fill.
    signInAs({ ...seller, ...elsewhere });
    await store.dispatch(fillWizard(former));
    expect(profile()).toMatchObject(saves);
  });

  // The identity is incomplete at the second fill, because the PAN is empty, and whole at the
  // third. The number typed here must survive both, even though the account has another one by
  // then.
  it('keeps what was typed on a tab that is finished by now', async () => {
    const former = await store.dispatch(fillWizard());
    store.dispatch(sellerForm.write({ identity: '999912341234', pan: '' }));
    // Another page was open meanwhile.
    await store.dispatch(fillWizard(former));
    // Restores the PAN that the seller had, so that only the identity number still differs from
    // the first fill.
    store.dispatch(sellerForm.write({ pan: 'ABCDE1234F' }));
    signInAs({ ...seller, kycDetail: { ...kycDetail!, aadharNumber: '888812341234' } });
    await store.dispatch(fillWizard(former));
    expect(sellerForm.read(store.getState()).identity).toBe('999912341234');
  });

  // Each row holds a title, the answer of the service and the account expected. A partial answer
  // is completed from the known account, nested bank details included. A new mobile number drops
  // the old phone, which was built from the former one. A refusal returns the known account, a
  // failed request undefined.
  test.each<[string, object, LoginRecord | undefined]>([
    [
      'what it lacks is as the device knows it',
      { user: { mobile: seller.mobile, bankDetails: { accountNumber: '009' } } },
      { ...seller, bankDetails: { ...bankDetails, accountNumber: '009' } },
    ],
    [
      'a new number is dialled anew',
      { user: { mobile: '5100000055' } },
      { ...omit(seller, ['phone']), mobile: '5100000055' },
    ],
    ['a refusal changes nothing', { message: 'Not now.' }, seller],
    ['no answer gives no account', new Error(), undefined],
  ])('reads the account before: %s', async (_, reply, account) => {
    // Even the Error is a resolved value: the mocked service returns failures and does not throw
    // them.
    jest.mocked(ApiService.GetUserProfileDetail).mockResolvedValue(reply);
    expect(await store.dispatch(readSeller())).toEqual(account);
  });

  it('sends again what was there at the press', async () => {
    store.dispatch(startWith(seller));
    // The first request empties the wizard while it is under way and then fails. If the retry
    // built its profile anew, it would send empty bank details.
    saved.mockReset().mockImplementationOnce(() => {
      store.dispatch(startWith({}));
      return Promise.resolve(new Error());
    });
    saved.mockResolvedValueOnce({ success: true });
    await store.dispatch(updateSellerProfile({ firstForm: false, account: seller }));
    // Takes the bank details out of the first argument of each call; both calls must carry the
    // seller's.
    expect(saved.mock.calls.map(([{ bankDetails }]) => bankDetails)).toEqual([
      seller.bankDetails,
      seller.bankDetails,
    ]);
  });

  it('opens the shop at the end, also when the first answer is lost or names no account', async () => {
    // The first answer is lost, which causes the second request; that one succeeds but brings no
    // user.
    saved.mockReset().mockResolvedValueOnce(new Error()).mockResolvedValueOnce({ success: true });
    await store.dispatch(updateSellerProfile({ firstForm: false, account: seller }));
    expect(saved).toHaveBeenCalledTimes(2);
    // Without a user in the answer, the account passed in remains the signed-in one, and the
    // device now counts as logged in.
    expect(signedIn(store.getState())).toMatchObject(seller);
    expect(isSellers()).toBe(true);
  });
});
