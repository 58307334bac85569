import { PureComponent } from 'react';
import { Platform } from 'react-native';

import { trackOpenApp } from '@/analytics';
import { isConnected } from '@/platform/network/network';
import { AppFrame } from '@/platform/window/AppFrame';
import { keepSplash } from '@/platform/window/splash';
import { ToviEventEmitter, Utils } from '@/services/utils';
import { getDeviceMaintenanceFlag } from '@/session/DeviceActions';
import { injectStore, store } from '@/state/store';
import { loadFonts } from '@/ui/assets';

import { loadStoredState } from '../scene/storedState';
import { Root } from './Root';

keepSplash();

async function askForMaintenance() {
  if (await isConnected()) void store.dispatch(getDeviceMaintenanceFlag());
}

// The first drawing is made while the servers and the device answer. No screen is chosen before both
// have, so the servers are asked first.
void askForMaintenance();
void store.dispatch(loadStoredState());

const RootWithStore = injectStore(Root, store);

interface State {
  hasFonts: boolean;
}

export class App extends PureComponent<object, State> {
  /** Phones never redraw a text whose font came too late; browsers do. */
  override state: State = { hasFonts: Platform.OS === 'web' };

  constructor(props: object) {
    super(props);
    Utils.setTOVIEventEmitter(new ToviEventEmitter());
    trackOpenApp();
  }

  override componentDidMount() {
    const showRoot = () => this.setState({ hasFonts: true });
    loadFonts().then(showRoot, showRoot);
  }

  override render() {
    return <AppFrame>{this.state.hasFonts && <RootWithStore />}</AppFrame>;
  }
}
