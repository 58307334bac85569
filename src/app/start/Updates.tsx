import { useEffect, type ReactNode } from 'react';
import { useSelector } from 'react-redux';

import { currentCall } from '@/calls/currentCall';
import { silenceRings } from '@/calls/ring/incoming';
import type { ServerSettings } from '@/model/records/settings';
import { UnderCall } from '@/services/navigation/useInView';
import { useCallAbove } from '@/state/useCallAbove';
import { CustomAlert } from '@/ui/alerts/CustomAlert';
import { Colors, Strings } from '@/ui/assets';
import { WView } from '@/ui/widgets';

import { openStore, type Update } from './update';

interface UpdatesProps {
  update: Update | undefined;
  settings: ServerSettings;
  /** Called when the person goes on with the present version. */
  onDecline: () => void;
  /** The app. */
  children: ReactNode;
}

/** Takes the place of the whole app. */
function ForcedUpdate({ settings }: Pick<UpdatesProps, 'settings'>) {
  useEffect(silenceRings, []);
  return (
    <WView flex backgroundColor={Colors.white}>
      <CustomAlert
        isModalVisible
        title={Strings.oops}
        description={settings.message}
        isShowSingleBtn
        singleBtnTxt={Strings.go}
        onPressSingleClose={() => void openStore(settings)}
      />
    </WView>
  );
}

/** Offers a new version above the app, or insists on it. Either waits until a call is over. */
export function Updates({ update, settings, onDecline, children }: UpdatesProps) {
  const isCallAbove = useCallAbove();
  const isInCall = Boolean(useSelector(currentCall)?.room) || isCallAbove;
  if (update === 'forced' && !isInCall) return <ForcedUpdate settings={settings} />;

  const accept = () => {
    onDecline();
    void openStore(settings);
  };
  return (
    <>
      {children}
      <UnderCall value={isInCall}>
        <CustomAlert
          isModalVisible={update === 'optional'}
          title={Strings.oops}
          description={settings.message}
          onPressProceed={accept}
          OnPressDiscard={onDecline}
        />
      </UnderCall>
    </>
  );
}
