import { useNavigation } from '@react-navigation/native';

import { AppConstants } from '@/state/constants';
import { agentSlice } from '@/state/slices';
import { failureAlert, StatusAlert } from '@/state/statuses';
import { CustomAlert } from '@/ui/alerts';

/** Tells why a favourite was not changed, on the page in view: others with the alert lie below. */
export function FavouriteAlert() {
  const navigation = useNavigation();
  return (
    <StatusAlert
      slice={agentSlice}
      field={AppConstants.AGENT_DETAIL_REQUEST_STATUS}
      show={CustomAlert}
      alertFor={(status) => (navigation.isFocused() ? failureAlert(status) : undefined)}
    />
  );
}
