import { Component, createRef, type ComponentProps } from 'react';
import { AppState, type AppStateStatus, type NativeEventSubscription } from 'react-native';

import { CameraPublisher, type PublisherOperations } from '@/platform/broadcast';
import { useCallAbove } from '@/state/useCallAbove';

import { isCameraAllowed } from './isCameraAllowed';

/** What a host says in a call is not for the viewers. */
const Publisher = (props: Omit<ComponentProps<typeof CameraPublisher>, 'isMuted'>) => (
  <CameraPublisher {...props} isMuted={useCallAbove()} />
);

interface HostCameraProps {
  /** Where it sends the stream. */
  link: string;
  /** The host's. */
  token: string;
  /** The camera rests: the last connection can stay busy for long, so the next gets a view of its own. */
  isRefreshing: boolean;
  cameraFace: 'front' | 'back';
  isLit: boolean;
  onNoLight: () => void;
  /** It can't send, or can't any more. */
  onFail: (text: string) => void;
}

interface State {
  cameraPermission: boolean;
}

/** Shows the host what his camera sees, and sends it to the viewers on demand. */
export class HostCamera extends Component<HostCameraProps, State> {
  override state: State = { cameraPermission: false };

  private readonly publisher = createRef<PublisherOperations>();
  private appState?: NativeEventSubscription;

  override componentDidMount() {
    this.appState = AppState.addEventListener('change', this._handleAppStateChange);
    void this.requestCameraPermission();
  }

  override componentWillUnmount() {
    this.appState?.remove();
  }

  requestCameraPermission = async () => {
    const cameraPermission = await isCameraAllowed('request');
    // The camera can be started once it is drawn.
    await new Promise<void>((resolve) => this.setState({ cameraPermission }, resolve));
  };

  /** It may have been given in the system's settings. */
  _handleAppStateChange = async (state: AppStateStatus) => {
    if (state !== 'active' || this.state.cameraPermission) return;
    this.setState({ cameraPermission: await isCameraAllowed('check') });
  };

  /** Resolves with whether the viewers get the picture. */
  start = async (): Promise<boolean> => {
    if (!this.state.cameraPermission) await this.requestCameraPermission();
    try {
      if (!this.publisher.current) {
        throw new Error(
          'Please give the camera and microphone permission from settings to start streaming.',
        );
      }
      await this.publisher.current.start();
      return true;
    } catch (error) {
      this.props.onFail((error as Error).message);
      return false;
    }
  };

  stop = () => this.publisher.current?.stop();

  onLost = () =>
    this.props.onFail('Your video is not sent any more. Press REFRESH to send it again.');

  override render() {
    const { link, token, isRefreshing, cameraFace, isLit, onNoLight } = this.props;
    return this.state.cameraPermission && !isRefreshing ? (
      <Publisher
        ref={this.publisher}
        address={link}
        token={token}
        camera={cameraFace}
        isLit={isLit}
        onNoLight={onNoLight}
        label="Your picture"
        onLost={this.onLost}
      />
    ) : null;
  }
}
