/*
 * Mounts the header on a real store, and switches the flag of a running check to see when its
 * right button is disabled.
 */
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { AppConstants } from '@/model/constants';
import { checkDataSlice } from '@/state/slices/accounts';
import { createToviStore } from '@/state/store';
import { WTouchable } from '@/ui/widgets';

import { Header, type HeaderProps } from './Header';

it('lets nobody save a form whose data are being checked', () => {
  const store = createToviStore();
  let screen!: ReactTestRenderer;
  // Mounts a new header on the same store, so a check that is running goes on for it. The left
  // button is off because `findByType` fails unless it finds exactly one `WTouchable`.
  const show = (props: HeaderProps) =>
    act(() => {
      screen = create(
        <Provider store={store}>
          <Header isShowLeftBtn={false} {...props} />
        </Provider>,
      );
    });
  const isDisabled = () => screen.root.findByType(WTouchable).props.disabled as boolean | undefined;
  const check = (running: boolean) =>
    act(() =>
      store.dispatch(checkDataSlice.update({ [AppConstants.CHECK_DATA_REQUEST_LOADING]: running })),
    );

  show({ showRightTxtButton: true, rightBtnTxt: 'Update' });
  expect(isDisabled()).toBe(false);
  check(true);
  expect(isDisabled()).toBe(true);
  check(false);
  expect(isDisabled()).toBe(false);
  check(true);
  // The check still runs here, but sharing saves nothing and stays possible.
  show({ showShareIcon: true });
  expect(isDisabled()).toBeFalsy();
});
