/*
 * Draws the update notice on a page of its own, with the server's message as its text. A forced
 * update has a single button that opens the store and doesn't call onClose, while an optional one
 * can be accepted or discarded.
 */
import type { ServerSettings } from '@/model/records/settings';
import { CustomAlert } from '@/ui/alerts/CustomAlert';
import { Colors, Strings } from '@/ui/assets';
import { WView } from '@/ui/widgets';

import { openStore, type Update } from './update';

interface UpdateAlertProps {
  update: Update;
  settings: ServerSettings;
  /** Called when the person goes on with the present version. */
  onClose: () => void;
}

/** Takes the place of the whole app. */
export function UpdateAlert({ update, settings, onClose }: UpdateAlertProps) {
  const openStorePage = () => void openStore(settings);
  // Counts as an answer too, so onClose runs before the store opens.
  const accept = () => {
    onClose();
    openStorePage();
  };
  return (
    <WView flex backgroundColor={Colors.white}>
      <CustomAlert
        isModalVisible
        title={Strings.oops}
        description={settings.message}
        isShowSingleBtn={update === 'forced'}
        singleBtnTxt={Strings.go}
        onPressSingleClose={openStorePage}
        onPressProceed={accept}
        OnPressDiscard={onClose}
      />
    </WView>
  );
}
