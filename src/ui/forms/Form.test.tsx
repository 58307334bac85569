/*
 * Runs a form against a real store, first through its actions alone and then through mounted
 * inputs. The second test alternates between typing and checking, and after the steps compares the
 * visible messages, the result of the check or the stored value. Its steps build on each other, so
 * their order matters.
 */
import { Provider } from 'react-redux';
import { TextInput } from 'react-native';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { AppConstants } from '@/model/constants';
import { defineForm } from '@/state/forms';
import { userAddNewStoreSlice } from '@/state/slices';
import { createToviStore } from '@/state/store';

import {
  Form,
  FormLine,
  Problem,
  findErrors,
  pincodeError,
  pincodeInput,
  type FormHandle,
} from '.';

/**
 * `category` gets no input below and isn't among the required names, so it can stay empty while
 * the check passes.
 */
const shop = defineForm(userAddNewStoreSlice, {
  name: AppConstants.USER_ADD_NEW_STORE_STORE_NAME,
  pincode: AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS_PINCODE,
  category: AppConstants.USER_ADD_NEW_STORE_STORE_CATEGORY,
});

// The first record sets a category on purpose: if `start` merged instead of replacing, 'Grocery'
// would still be there.
it('starts from a whole record: fields without a value are as in a new form', () => {
  const store = createToviStore();
  store.dispatch(shop.write({ name: 'Kiran & Sons', category: 'Grocery' }));
  store.dispatch(shop.start({ name: 'Blue Kettle' }));
  expect(shop.read(store.getState())).toEqual({ name: 'Blue Kettle', pincode: '', category: '' });
});

it('says what is missing, then what is wrong, each until its field is changed', () => {
  const store = createToviStore();
  let form: FormHandle | null = null;
  let screen!: ReactTestRenderer;
  act(() => {
    screen = create(
      <Provider store={store}>
        <Form
          ref={(handle) => void (form = handle)}
          of={shop}
          errorsOf={(values) =>
            findErrors(values, ['name', 'pincode'], { pincode: pincodeError(values.pincode) })
          }
        >
          {(field) => (
            <>
              <FormLine {...field('name')} placeholder="Name" />
              <FormLine {...field('pincode')} {...pincodeInput} placeholder="Pincode" />
            </>
          )}
        </Form>
      </Provider>,
    );
  });
  // `act` flushes the state update, so the messages can be read right after it.
  const check = () => act(() => void (isRight = form!.check()));
  const type = (index: number, text: string) =>
    act(() => {
      // Inputs come in render order: 0 is the name, 1 the pincode. Calling the prop directly
      // bypasses any limit that the native input would set.
      const input = screen.root.findAllByType(TextInput)[index]!;
      (input.props.onChangeText as (text: string) => void)(text);
    });
  const problems = () =>
    screen.root.findAllByType(Problem).map(({ props }) => props.text as string);
  let isRight: boolean | undefined;

  check();
  expect([isRight, problems()]).toEqual([false, ['Required!', 'Required!']]);
  // The space is dropped and '1225' is stored. That differs from the checked value, so only the
  // name's message remains.
  type(1, '12 25');
  expect(problems()).toEqual(['Required!']);
  type(0, 'Kiran');
  check();
  expect([isRight, problems()]).toEqual([false, ['Please Enter Valid Pincode!']]);
  // Seven digits are refused, and the stored '1225' stays as it was.
  type(1, '1225921');
  expect(shop.read(store.getState()).pincode).toBe('1225');
  type(1, '122592');
  check();
  expect([isRight, problems()]).toEqual([true, []]);
  act(() => screen.unmount());
});
