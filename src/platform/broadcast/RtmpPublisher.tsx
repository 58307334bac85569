import { Component, createRef } from 'react';
import {
  AppState,
  StyleSheet,
  UIManager,
  type AppStateStatus,
  type NativeEventSubscription,
} from 'react-native';

import type { ApiVideoLiveStreamMethods } from '@api.video/react-native-livestream';

import { createdOnce } from '../createdOnce';
import type { PublisherOperations, PublisherProps } from './types';

type Library = typeof import('@api.video/react-native-livestream');

const loadLibrary = createdOnce(async () => {
  if (!UIManager.hasViewManagerConfig('ApiVideoLiveStreamView')) {
    throw new Error('This version of Tovi can not send live video.');
  }
  // Loaded only here, since loading it fails in a build without it.
  return import('@api.video/react-native-livestream');
});

/** Meant for slow mobile networks. */
const video = { bitrate: 400_000, fps: 18, resolution: '360p' as const };
const audio = { bitrate: 48_700, sampleRate: 44_100 as const };

interface State {
  library?: Library;
}

/** Sends the picture to a streaming server. */
export class RtmpPublisher extends Component<PublisherProps, State> implements PublisherOperations {
  override state: State = {};

  private readonly view = createRef<ApiVideoLiveStreamMethods>();
  /** Settles the start that waits for the server. */
  private answer?: ((isSent: boolean) => void) | undefined;
  private isSending = false;
  private isPaused = false;
  private appState?: NativeEventSubscription;

  override componentDidMount() {
    this.appState = AppState.addEventListener('change', this.onAppState);
    loadLibrary().then(
      (library) => this.setState({ library }),
      () => undefined,
    );
  }

  override componentWillUnmount() {
    this.appState?.remove();
    this.stop();
  }

  /** Phones stop the camera of an app that is away. */
  private onAppState = (state: AppStateStatus) => {
    if (state === 'background' && this.isSending) {
      this.stop();
      this.isPaused = true;
    } else if (state === 'active' && this.isPaused) {
      this.start().catch(this.props.onLost);
    }
  };

  start = async () => {
    this.isPaused = false;
    await loadLibrary();
    const [, server, key] = /^(.*)\/([^/]*)$/.exec(this.props.address) ?? [];
    const isSent = await new Promise<boolean>((resolve) => {
      this.answer = resolve;
      if (this.view.current && key) {
        this.view.current.startStreaming(key, server).catch(this.onFailure);
      } else this.onFailure();
    });
    if (!isSent) throw new Error('Your video could not be sent. Please try again.');
    this.isSending = true;
  };

  stop = () => {
    this.isPaused = false;
    this.isSending = false;
    this.view.current?.stopStreaming();
    this.answer?.(false);
  };

  private onSuccess = () => this.answer?.(true);

  private onFailure = () => {
    this.answer?.(false);
    if (!this.isSending) return;
    this.isSending = false;
    this.props.onLost();
  };

  override render() {
    const View = this.state.library?.ApiVideoLiveStreamView;
    return View ? (
      <View
        ref={this.view}
        camera={this.props.camera}
        isMuted={this.props.isMuted}
        video={video}
        audio={audio}
        enablePinchedZoom={false}
        onConnectionSuccess={this.onSuccess}
        onConnectionFailed={this.onFailure}
        onDisconnect={this.onFailure}
        style={StyleSheet.absoluteFill}
      />
    ) : null;
  }
}
