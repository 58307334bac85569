/*
 * Stacks the round buttons for an event: sharing is offered in every case, and beside it come
 * either the camera's controls or the report button. The camera, the light and the report are
 * handled by the parent through callbacks. The column itself holds just whether the share dialog
 * is open, and reads from the store whether the event is flagged.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import { eventSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Images } from '@/ui/assets';
import { WView } from '@/ui/widgets';

import { RoundButton } from './RoundButton';
import { ShareEventModal } from './ShareEventModal';

/**
 * A flagged event keeps its report button, but disabled.
 */
const connector = connect((state: RootState) => ({
  isFlagged: eventSlice.read(state)[AppConstants.EVENT_FLAGED],
}));

interface TopColumnProps extends ConnectedProps<typeof connector> {
  eventId?: string;
  /** The host's broadcast is on air: the camera's controls stand in place of the flag. */
  isZavu?: boolean;
  cameraToggle?: (() => void) | undefined;
  toggleFlash?: () => void;
  /** The camera's light is on. */
  isLit?: boolean;
  /** Missing at an own event. */
  handleFlag?: (() => void) | undefined;
}

export const TopColumn = connector(function TopColumn({
  eventId = '',
  isZavu,
  isFlagged,
  cameraToggle,
  toggleFlash,
  isLit,
  handleFlag,
}: TopColumnProps) {
  const [isShare, setShare] = useState(false);
  // isZavu keeps the two groups apart, so they can't show together. Both controls of the broadcast
  // hang on cameraToggle: without it the light's button is missing too, even if toggleFlash is
  // given. On air without cameraToggle, or off air without handleFlag, sharing alone remains.
  return (
    <WView style={styles.column}>
      {isZavu && cameraToggle && (
        <>
          <RoundButton
            label="Switch the camera"
            icon={Images.FlipCameraIcon}
            onPress={cameraToggle}
          />
          <RoundButton
            label={isLit ? 'Turn off the light' : 'Turn on the light'}
            icon={isLit ? Images.FlashCameraIcon : Images.FlashDisableIcon}
            onPress={toggleFlash}
          />
        </>
      )}
      <RoundButton
        label="Share this event"
        icon={Images.EventShareIcon}
        onPress={() => setShare(true)}
      />
      {!isZavu && handleFlag && (
        <RoundButton
          label="Report this event"
          icon={Images.FlagIcon}
          onPress={handleFlag}
          disabled={isFlagged}
        />
      )}
      <ShareEventModal visible={isShare} eventId={eventId} onClose={() => setShare(false)} />
    </WView>
  );
});

const styles = StyleSheet.create({
  column: { gap: Utils.scaleSize(8) },
});
