import { Component } from 'react';
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { AppConstants } from '../constants';
import { addressSlice, searchSlice, updateAddressUIConstraints } from '../slices';
import { createToviStore, type ToviStore } from '../store';
import { failureAlert, OnStatus, StatusAlert, watchStatus } from '.';

const FIELD = AppConstants.ADDRESS_REQUEST_STATUS;

interface AlertInputs {
  isModalVisible?: boolean;
  title?: string;
  description?: string;
  alertType?: string;
  isShowSingleBtn?: boolean;
  onPressSingleClose?: () => void;
  onPressProceed?: () => void;
  OnPressDiscard?: () => void;
}
const Alert = (_: AlertInputs) => null;
const addressAlert = { slice: addressSlice, field: FIELD, show: Alert } as const;

let store: ToviStore;
let screen: ReactTestRenderer;
beforeEach(() => {
  store = createToviStore();
});

const show = (element: React.ReactNode) =>
  act(() => {
    screen = create(<Provider store={store}>{element}</Provider>);
  });
const publish = (status: string, message = '') =>
  act(() => store.dispatch(updateAddressUIConstraints({ [FIELD]: { status, message } })));
const alert = () => screen.root.findByType(Alert).props as AlertInputs;

test('a class screen hears of statuses while it is shown, its own first one included', () => {
  const heard: string[] = [];
  class Screen extends Component {
    override componentDidMount() {
      store.dispatch(updateAddressUIConstraints({ [FIELD]: { status: 'navigate' } }));
      store.dispatch(updateAddressUIConstraints({ [FIELD]: { status: 'empty' } }));
    }
    override render() {
      return (
        <OnStatus slice={addressSlice} field={FIELD} do={({ status }) => heard.push(status)} />
      );
    }
  }
  show(<Screen />);
  expect(heard).toEqual(['navigate', 'empty']);
  act(() => screen.unmount());
  publish('error');
  expect(heard).toHaveLength(2);
});

test('a failure opens the alert; closing it empties the status, so that the same failure shows again', () => {
  show(<StatusAlert {...addressAlert} />);
  expect(alert().isModalVisible).toBe(false);
  publish('error');
  publish('success', 'Saved');
  expect(alert().isModalVisible).toBe(false);

  const failAndClose = () => {
    publish('error', 'No such street');
    expect(alert()).toMatchObject({
      isModalVisible: true,
      title: 'Oops!',
      description: 'No such street',
    });
    act(() => alert().onPressSingleClose?.());
    expect(alert()).toMatchObject({ isModalVisible: false, description: 'No such street' });
    expect(addressSlice.read(store.getState())[FIELD]).toEqual({ status: 'empty', message: '' });
  };
  failAndClose();
  failAndClose();
});

test('an alert that loads late shows the failure that it missed', () => {
  store.dispatch(updateAddressUIConstraints({ [FIELD]: { status: 'error', message: 'Taken' } }));
  show(<StatusAlert {...addressAlert} isLate />);
  expect(alert()).toMatchObject({ isModalVisible: true, description: 'Taken' });
});

test('an open alert keeps its form, also against a status of the same turn', () => {
  const onPressProceed = jest.fn();
  show(
    <StatusAlert
      {...addressAlert}
      alertFor={(status) =>
        status.status === AppConstants.CONFIRMATION
          ? { title: 'Sure?', alertType: AppConstants.DELETE, onPressProceed }
          : failureAlert(status)
      }
    />,
  );
  act(() => {
    publish('confirmation');
    publish('error', 'Late failure');
  });
  publish('error', 'Later failure');
  expect(alert()).toMatchObject({ isModalVisible: true, title: 'Sure?', alertType: 'DELETE' });
  expect(alert().description).toBeUndefined();

  act(() => alert().onPressProceed?.());
  expect(onPressProceed).toHaveBeenCalledTimes(1);
  expect(alert().isModalVisible).toBe(false);
});

test('a wrong name fails the type check', () => {
  const wrongNames = () => [
    // @ts-expect-error a loading flag is no status
    watchStatus(store, searchSlice, AppConstants.SEARCH_REQUEST_LOADING, jest.fn()),
    // @ts-expect-error the status of another slice
    watchStatus(store, searchSlice, FIELD, jest.fn()),
    // @ts-expect-error no input of the alert
    <StatusAlert {...addressAlert} key="1" alertFor={() => ({ titel: 'Oops!' })} />,
  ];
  expect(wrongNames).toBeDefined();
});
