import { delay } from 'es-toolkit/promise/delay';
import { PureComponent } from 'react';

import { trackOpenApp } from '@/analytics';
import { beforeRestart } from '@/platform/device/restart';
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
  if (await isConnected()) await store.dispatch(getDeviceMaintenanceFlag());
}

/** Mostly the answers are there within moments, and the first drawing then has its screen at once. */
const PATIENCE_MS = 300;

// No screen is chosen before both have answered, so the slower one is asked first.
const answers = Promise.all([askForMaintenance(), store.dispatch(loadStoredState())]);
const begun = Promise.race([answers, delay(PATIENCE_MS)]);

const RootWithStore = injectStore(Root, store);

interface State {
  isReady: boolean;
}

export class App extends PureComponent<object, State> {
  override state: State = { isReady: false };

  constructor(props: object) {
    super(props);
    Utils.setTOVIEventEmitter(new ToviEventEmitter());
    trackOpenApp();
  }

  override componentDidMount() {
    const showRoot = () => this.setState({ isReady: true });
    // Phones never redraw a text whose font came too late.
    Promise.all([loadFonts(), begun]).then(showRoot, showRoot);
    beforeRestart(this.close);
  }

  /** Resolves when the phone has taken everything off the display. */
  close = () =>
    new Promise<void>((resolve) => {
      this.setState({ isReady: false }, () => requestAnimationFrame(() => resolve()));
    });

  override render() {
    return (
      this.state.isReady && (
        <AppFrame>
          <RootWithStore />
        </AppFrame>
      )
    );
  }
}
