/*
 * Steers the native view through its ref: `start` gives it the address and waits a limited time
 * for the server, `stop` ends the sending. `isSending` holds from an accepted start until a stop
 * or a loss, and decides whether a loss is told. `isPaused` marks a stop that was caused by
 * leaving the app, so that coming back starts the sending again.
 */
import { withTimeout } from 'es-toolkit/promise/withTimeout';
import { requireNativeView } from 'expo';
import { Component, createRef, type Ref } from 'react';
import {
  AppState,
  StyleSheet,
  type AppStateStatus,
  type NativeEventSubscription,
  type ViewProps,
} from 'react-native';

import { OPENING_MS } from '../network/inTime';
import type { PublisherOperations, PublisherProps } from './types';

/** The app's own module, which is in `modules/broadcast`. */
interface NativeBroadcast {
  /** Resolves once the server takes the picture. */
  start: (address: string) => Promise<void>;
  stop: () => Promise<void>;
  /** Resolves with whether the camera has one. */
  light: (isOn: boolean) => Promise<boolean>;
}

type NativeBroadcastProps = ViewProps &
  Pick<PublisherProps, 'camera' | 'isMuted' | 'onLost'> & { ref: Ref<NativeBroadcast> };

const BroadcastView = requireNativeView<NativeBroadcastProps>('Broadcast');

/** Sends the picture to a streaming server. */
export class RtmpPublisher extends Component<PublisherProps> implements PublisherOperations {
  private readonly view = createRef<NativeBroadcast>();
  private isSending = false;
  private isPaused = false;
  private appState?: NativeEventSubscription;

  override componentDidMount() {
    this.appState = AppState.addEventListener('change', this.onAppState);
  }

  override componentDidUpdate({ isLit }: PublisherProps) {
    if (isLit !== this.props.isLit) void this.light();
  }

  override componentWillUnmount() {
    this.appState?.remove();
    this.stop();
  }

  /** Phones stop the camera of an app that is away. */
  private onAppState = (state: AppStateStatus) => {
    if (state === 'background' && this.isSending) {
      this.stop();
      // Set after `stop`, which clears both flags. The other way round, coming back would not
      // start anything.
      this.isPaused = true;
    } else if (state === 'active' && this.isPaused) {
      // The light is asked for again after the restart. A failed restart goes straight to the
      // prop, since the class's own `onLost` drops whatever comes while nothing is sent.
      this.start().then(this.light, this.props.onLost);
    }
  };

  start = async () => {
    // Cleared before the wait, so that another return to the app meanwhile doesn't start a second
    // time.
    this.isPaused = false;
    try {
      await withTimeout(() => this.view.current!.start(this.props.address), OPENING_MS);
    } catch {
      // The time limit ends only the waiting, so the native side has to be told to give up.
      this.stop();
      throw new Error('Your video could not be sent. Please try again.');
    }
    this.isSending = true;
  };

  stop = () => {
    this.isPaused = false;
    this.isSending = false;
    // Once its page is gone, it has stopped by itself.
    this.view.current?.stop().catch(() => undefined);
  };

  private light = async () => {
    const { isLit, onNoLight } = this.props;
    const hasLight = await this.view.current?.light(isLit).catch(() => false);
    if (isLit && !hasLight) onNoLight();
  };

  private onLost = () => {
    // A loss before the server has accepted is dropped too, as the rejected `start` tells of that.
    if (!this.isSending) return;
    this.isSending = false;
    this.props.onLost();
  };

  override render() {
    const { camera, isMuted } = this.props;
    return (
      <BroadcastView
        ref={this.view}
        camera={camera}
        isMuted={isMuted}
        onLost={this.onLost}
        style={StyleSheet.absoluteFill}
      />
    );
  }
}
