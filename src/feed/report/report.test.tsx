/*
 * Runs the report sheet and the `reportVideo` action together against a real store, with just the
 * API call and the system alert mocked. Each test presses the props of rendered components through
 * `press`, then checks what the sheet shows, what was sent and which callbacks ran. The store, the
 * rendered tree and the mocks are shared variables that are set up anew before each test, so no
 * test depends on another.
 */
import type { ElementType } from 'react';
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { AppConstants } from '@/model/constants';
import { showAlert } from '@/platform/dialogs/alerts';
import { ApiService } from '@/services/api';
import { reportSlice, updateUserUIConstraints } from '@/state/slices';
import { createToviStore, type ToviStore } from '@/state/store';
import { FieldAlert, RadioList } from '@/ui/forms';
import { BaseModal, MainButton } from '@/ui/widgets';

import { reportVideo } from './ReportActions';
import { ReportModal } from './ReportModal';

// Jest lifts these mocks above the imports, so the action already gets the fakes when it is
// loaded.
jest.mock('@/platform/dialogs/alerts', () => ({ showAlert: jest.fn() }));
jest.mock('@/services/api', () => ({ ApiService: { FlagApi: jest.fn() } }));

const send = jest.mocked(ApiService.FlagApi);
const onReported = jest.fn();
const onClose = jest.fn();

let store: ToviStore;
let screen: ReactTestRenderer;

beforeEach(async () => {
  // Drops queued replies and implementations as well as recorded calls, so a
  // `mockResolvedValueOnce` left unused can't reach the next test.
  jest.resetAllMocks();
  store = createToviStore();
  // Signs a user in; the token 'T' is expected again in the call to the API.
  store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: { token: 'T' } }));
  // Passes no reason along: the action has to find it in the store, where the choice of the sheet
  // put it.
  const submit = () =>
    void store.dispatch(reportVideo({ id: 'video-7', type: 'video' }, onReported));
  await act(() => {
    screen = create(
      <Provider store={store}>
        <ReportModal visible onClose={onClose} onSubmit={submit} />
      </Provider>,
    );
  });
});
afterEach(() => act(() => screen.unmount()));

/**
 * Calls the handler directly instead of simulating a touch. The extra awaited promise gives a
 * mocked reply time to settle inside `act`, so the checks after it see the updated tree.
 */
const press = (piece: ElementType, prop: string, value?: string) =>
  act(async () => {
    const props = screen.root.findByType(piece).props as Record<string, (value?: string) => void>;
    props[prop]?.(value);
    await Promise.resolve();
  });
const submit = () => press(MainButton, 'onPress');
const choose = (reason: string) => press(RadioList, 'onChange', reason);
const chosen = () => screen.root.findByType(RadioList).props.value as string;
const failures = () =>
  screen.root.findAllByType(FieldAlert).map(({ props }) => props.children as string);

it('asks for a reason, as often as one submits without it', async () => {
  // The second round shows that the same message appears again, once, though the status already
  // held it.
  for (let time = 1; time <= 2; time++) {
    await submit();
    expect(failures()).toEqual(['Please specify the reason to proceed.']);
  }
  expect(send).not.toHaveBeenCalled();
});

it('keeps the reason of a refused report, and clears that of an accepted one', async () => {
  await choose('Scam or fraud');
  send.mockResolvedValueOnce({ success: false, message: 'You have reported it already.' });
  await submit();
  expect([chosen(), failures()]).toEqual(['Scam or fraud', ['You have reported it already.']]);
  expect(onReported).not.toHaveBeenCalled();

  // The reason isn't chosen again here, so the call below proves that the refused report kept it.
  send.mockResolvedValueOnce({ success: true });
  await submit();
  expect(send).toHaveBeenLastCalledWith({
    token: 'T',
    eventId: 'video-7',
    flagType: 'video',
    message: 'Scam or fraud',
  });
  expect(onReported).toHaveBeenCalledWith('success');
  expect([chosen(), failures()]).toEqual(['', []]);
});

it('lets another thing be reported meanwhile, and tells of a refusal though it was closed', async () => {
  let refuse!: (reply: object) => void;
  // Holds the reply back: the first report stays under way until `refuse` is called further down.
  send.mockReturnValueOnce(new Promise((resolve) => (refuse = resolve)));
  await choose('Scam or fraud');
  await submit();
  await press(BaseModal, 'onClose');
  // Closing has cleared the reason, so the second report needs one of its own.
  await choose('Scam or fraud');
  send.mockResolvedValueOnce({ success: true });
  // Dispatched directly, because the submit button of the rendered sheet is bound to 'video-7'.
  await act(() => store.dispatch(reportVideo({ id: 'video-8', type: 'video' }, onReported)));
  expect(onReported).toHaveBeenCalledTimes(1);

  await act(async () => refuse({ success: false, message: 'Not now.' }));
  // The refusal belongs to a record that closing has reset, so it is told by the system alert and
  // not inside the sheet.
  expect(showAlert).toHaveBeenCalledWith({ title: 'Oops!', message: 'Not now.' });
  expect(failures()).toEqual([]);
});

it('forgets everything when it is closed', async () => {
  await submit();
  await choose('Scam or fraud');
  await press(BaseModal, 'onClose');
  expect(onClose).toHaveBeenCalled();
  const report = reportSlice.read(store.getState());
  expect(report[AppConstants.REPORT_REASON]).toBe('');
  expect(failures()).toEqual([]);
});
