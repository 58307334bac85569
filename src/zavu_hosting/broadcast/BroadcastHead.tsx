/*
 * Draws the top of the host's page: just a close button off air, and on air the event's head with
 * the host's controls. Name and picture come from the event, or from the signed-in user where the
 * event's are missing or empty.
 */
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import type { RouteParams } from '@/services/navigation';
import { signedIn } from '@/state/signedIn';
import type { RootState } from '@/state/store';
import { Images } from '@/ui/assets';
import { WView } from '@/ui/widgets';
import { ViewerActions } from '@/zavu';
import { RoundButton } from '@/zavu/actionBar/RoundButton';
import { EventHead } from '@/zavu/head/EventHead';

/**
 * Without a second argument, connect also passes `dispatch`. It lands in the `camera` rest below
 * and so goes on to ViewerActions with the camera's props.
 */
const connector = connect((state: RootState) => ({ user: signedIn(state) }));

interface BroadcastHeadProps extends ConnectedProps<typeof connector> {
  event: NonNullable<RouteParams['EventZavu']>;
  isZavu: boolean;
  /**
   * The parent leaves it undefined for an event without a camera.
   */
  cameraToggle?: (() => void) | undefined;
  toggleFlash: () => void;
  isLit: boolean;
  /**
   * On air the parent asks whether to end the event; otherwise it closes the page.
   */
  onBack: () => void;
}

/** The way out and, on air, what the viewers see of the host, with his controls. */
export const BroadcastHead = connector(function BroadcastHead({
  user,
  event: { id = '', title, hostName, hostImage },
  isZavu,
  onBack,
  ...camera
}: BroadcastHeadProps) {
  if (!isZavu) {
    return (
      <WView style={styles.close}>
        <RoundButton label="Close" icon={Images.CloseIcon} onPress={onBack} />
      </WView>
    );
  }
  return (
    <>
      <EventHead
        photo={hostImage || user.photo}
        name={hostName || user.name || ''}
        title={title}
        onClose={onBack}
      />
      <WView style={styles.actions}>
        <ViewerActions type="top" eventId={id} isStreamer isZavu {...camera} />
      </WView>
    </>
  );
});

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', padding: 8 },
  /** Takes no room from the comments, which stand beside it on phones held sideways. */
  actions: { zIndex: 1, alignSelf: 'flex-end', height: 0, marginRight: 8 },
});
