/*
 * Checks with a mocked system alert that an equal alert is held back only while the first one is
 * unanswered.
 */
import { Alert } from 'react-native';

import { showAlert } from './alerts';

const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => undefined);

/**
 * Alert.alert gets its buttons as the third argument, hence the index 2.
 */
const press = (call: number, button = 0) => alert.mock.calls[call]?.[2]?.[button]?.onPress?.();

it('does not pile up alerts that are equal, until the first is answered', () => {
  const onPress = jest.fn();
  const offline = { title: 'No internet connection.', buttons: [{ text: 'Got it!', onPress }] };
  showAlert(offline);
  showAlert(offline);
  // Another message makes another key, so two of the three are shown.
  showAlert({ ...offline, message: 'Another' });
  expect(alert).toHaveBeenCalledTimes(2);

  press(0);
  expect(onPress).toHaveBeenCalledTimes(1);
  showAlert(offline);
  expect(alert).toHaveBeenCalledTimes(3);
});
