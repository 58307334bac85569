/*
 * Opens the host's camera and microphone and lends their tracks to a `Broadcast`, which carries
 * them to the viewers. The camera opens on mounting and outlasts `stop`, so the host goes on
 * seeing himself, while `start` opens the microphone and `stop` closes it. Both devices report
 * through their callbacks, which pass the kind of track on to the broadcast if there is one.
 */
import { withTimeout } from 'es-toolkit/promise/withTimeout';
import { Component } from 'react';

import { OPENING_MS } from '../network/inTime';
import { LocalDevice } from '../room/LocalDevice';
import { prepareWebRtc, StreamView } from '../room/webrtc';
import { onReturn } from '../window/inUse';
import { Broadcast } from './Broadcast';
import type { PublisherOperations, PublisherProps } from './types';

interface State {
  picture?: MediaStream | undefined;
}

/** Sends the picture straight to the viewers. */
export class DirectPublisher
  extends Component<PublisherProps, State>
  implements PublisherOperations
{
  override state: State = {};

  /**
   * The mute is set before the track is sent, so that a muted host isn't heard for a moment
   * through a new track.
   */
  private readonly microphone = new LocalDevice(() => {
    this.mute();
    this.broadcast?.sendTrack('audio');
  });
  private readonly camera = new LocalDevice((picture) => {
    this.setState({ picture });
    this.broadcast?.sendTrack('video');
  });
  private broadcast?: Broadcast | undefined;
  private stopReturn?: () => void;
  private isGone = false;

  override componentDidMount() {
    // React can mount the same instance again after unmounting it, as its strict mode does in
    // development.
    this.isGone = false;
    // Browsers turn off what is out of sight.
    this.stopReturn = onReturn(() => {
      if (this.props.isLit) void this.light();
    });
    void this.openCamera();
  }

  override componentDidUpdate({ camera, isLit }: PublisherProps) {
    if (camera !== this.props.camera) void this.openCamera();
    if (isLit !== this.props.isLit) void this.light();
    this.mute();
  }

  override componentWillUnmount() {
    this.isGone = true;
    this.stopReturn?.();
    this.stop();
    this.camera.close();
  }

  private mute() {
    const { track } = this.microphone;
    if (track) track.enabled = !this.props.isMuted;
  }

  /** Phones have no way to it here. */
  private async light() {
    const { isLit, onNoLight } = this.props;
    const light: MediaTrackSettings = { torch: isLit };
    try {
      // Without an open camera the next line throws, so a missing camera ends in the same place as
      // a missing light. The host hears of it only if he wanted light.
      const track = this.camera.track!;
      if (!('torch' in track.getCapabilities())) throw new Error('This camera has no light.');
      await track.applyConstraints({ advanced: [light] });
    } catch {
      if (isLit) onNoLight();
    }
  }

  private async openCamera(): Promise<boolean> {
    // A failed preparation counts as not ready instead of rejecting, since some callers don't wait
    // for the result. `isGone` is read after the wait, so that a page left meanwhile doesn't turn
    // the camera on.
    const isReady = await prepareWebRtc().then(
      () => !this.isGone,
      () => false,
    );
    const facingMode = this.props.camera === 'front' ? 'user' : 'environment';
    return isReady && this.camera.open({ video: { facingMode } });
  }

  start = async () => {
    const isOpen =
      (this.camera.track ?? (await this.openCamera())) &&
      (await this.microphone.open({ audio: true }));
    if (!isOpen) throw new Error('The camera or the microphone could not be opened.');
    const { address, token } = this.props;
    // Looks the track up at each call, so that after a change of camera the current one is given.
    const trackOf = (kind: string) => (kind === 'audio' ? this.microphone : this.camera).track;
    const broadcast = new Broadcast({ address, token, trackOf });
    this.broadcast = broadcast;
    try {
      await withTimeout(() => broadcast.accepted, OPENING_MS);
    } catch {
      // The host can have stopped and started again during the wait. Then a newer broadcast is in
      // place, and this failure must not end it.
      if (this.broadcast === broadcast) this.stop();
      throw new Error('Your video could not be sent. Please try again.');
    }
  };

  stop = () => {
    this.broadcast?.end();
    this.broadcast = undefined;
    this.microphone.close();
  };

  override render() {
    const { picture } = this.state;
    if (!picture) return null;
    const { camera, label } = this.props;
    return <StreamView stream={picture} isMirrored={camera === 'front'} label={label} />;
  }
}
