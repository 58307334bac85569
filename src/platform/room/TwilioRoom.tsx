/*
 * Wraps the library's video view, which does the work of a room, as a `Stay`. Nothing happens
 * until `view` is mounted: its ref then starts `join`, which checks the microphone's permission
 * and connects. The library's events come back through the view's props and go to `Others`, to the
 * waiting camera request or to `end`. Before `library` is set and after `leave`, calls change only
 * this object's own state.
 */
import type { ReactElement } from 'react';
import { Platform, StyleSheet, UIManager } from 'react-native';
import {
  TwilioVideo,
  TwilioVideoLocalView,
  TwilioVideoParticipantView,
  type RoomErrorEventArgs,
  type TrackEventCbArgs,
} from '@twilio/video-react-native-sdk';

import { checkPermission } from '../permissions/permissions';
import { Others } from './Others';
import { OWN, setPicture, showTrack } from './pictures';
import type { RoomOptions, Stay, VideoRoomProps } from './types';

const NATIVE_VIEW = Platform.OS === 'ios' ? 'RCTTWLocalVideoView' : 'RNCustomTwilioVideoView';

/** Without it, the library films as large as the camera can. */
const videoFormat = { width: 1280, height: 720, frameRate: 30 };

/**
 * Any other state, "limited" and "unavailable" included, counts as not allowed.
 */
const isAllowed = async (device: 'camera' | 'microphone') =>
  (await checkPermission(device)) === 'granted';

/**
 * Shared by all stays, so that each gets a new key and React mounts a new view instead of reusing
 * the last one.
 */
let stays = 0;

/** One stay of a phone in a room of Twilio's. */
export class TwilioRoom implements Stay {
  readonly view: ReactElement;

  /** Set from joining to leaving. */
  private library?: TwilioVideo | undefined;
  /**
   * Needed beside `library`, which is also unset before joining: it stops a `join` that still
   * waits for the permission.
   */
  private isOver = false;
  private isMuted = false;
  private isFilming = false;
  /**
   * Set while a change of the camera awaits its outcome, which is also how a camera's failure is
   * told from the room's.
   */
  private answerCamera?: ((isFilming: boolean) => void) | undefined;
  private readonly others: Others;

  constructor(
    private readonly options: RoomOptions,
    private readonly props: VideoRoomProps,
  ) {
    // Comes before anything is set up, so a failed construction leaves no picture behind.
    if (!UIManager.hasViewManagerConfig(NATIVE_VIEW)) {
      throw new Error('This build has no video calls');
    }
    const others = new Others(props);
    this.others = others;
    this.view = (
      <TwilioVideo
        // The library's view can join only once.
        key={(stays += 1)}
        ref={this.attach}
        onRoomDidConnect={({ participants, localParticipant }) => {
          props.onRoomDidConnect();
          // What has been filmed before isn't sent yet.
          if (this.isFilming) this.library?.publishLocalVideo();
          // Those who were there before come in this list, and this device can be in it too.
          for (const { sid } of participants) if (sid !== localParticipant.sid) others.meet(sid);
        }}
        onRoomDidDisconnect={(event) => this.end(props.onRoomDidDisconnect, event)}
        onRoomDidFailToConnect={(event) => {
          // It is told of a camera, too.
          if (this.answerCamera) this.settleCamera(false);
          else this.end(props.onRoomDidFailToConnect, event);
        }}
        onRoomIsReconnecting={() => others.tell('connecting')}
        onRoomDidReconnect={() => others.tell('connected')}
        onRoomParticipantDidConnect={({ participant }) => others.meet(participant.sid)}
        onRoomParticipantDidDisconnect={({ participant }) => others.part(participant.sid)}
        onParticipantAddedVideoTrack={(event) => event.track.enabled && this.show(event)}
        onParticipantRemovedVideoTrack={({ track }) => others.drop(track.trackSid)}
        // The track of a camera that is off can stay.
        onParticipantEnabledVideoTrack={this.show}
        onParticipantDisabledVideoTrack={({ track }) => others.drop(track.trackSid)}
        onVideoChanged={({ videoEnabled }) => this.settleCamera(videoEnabled)}
      />
    );
    // Stays set for the whole stay, whether the camera is on or not, until `leave` removes it.
    setPicture(OWN, (label) => (
      <TwilioVideoLocalView
        enabled
        applyZOrder
        accessibilityLabel={label}
        style={StyleSheet.absoluteFill}
      />
    ));
  }

  /**
   * React passes null when the view goes, which needs no action here. As a field, the function
   * stays the same between renders, so a new render does not join again.
   */
  private attach = (library: TwilioVideo | null) => {
    if (library) void this.join(library);
  };

  private async join(library: TwilioVideo) {
    const { roomName, accessToken, enableVideo } = this.options;
    const enableAudio = await isAllowed('microphone');
    // Left during the check, the room must not be joined: `leave` found no library to disconnect.
    if (this.isOver) return;
    this.library = library;
    // The camera is left out here, as `setVideo` has its own permission to check first.
    library.connect({ roomName, accessToken, enableAudio, enableVideo: false, videoFormat });
    // A mute from before joining reached no library and was only remembered, so it is applied now.
    if (this.isMuted) void library.setLocalAudioEnabled(false);
    // Android plays to somebody without a microphone at the ear.
    if (!enableAudio) library.toggleSoundSetup(true);
    if (enableVideo) void this.setVideo(true);
  }

  private end(tell: (error: Error) => void, { error }: RoomErrorEventArgs) {
    // Leaving unsets `library`, so the disconnection that follows it is not told as a lost room,
    // and no stay ends twice.
    if (!this.library) return;
    // The room is already left when the listener hears of it, so it can start another at once.
    this.leave();
    tell(new Error(error as string));
  }

  private show = ({ participant, track }: TrackEventCbArgs) => {
    const [participantId, trackId] = [participant.sid, track.trackSid];
    const draw = (label: string) => (
      <TwilioVideoParticipantView
        trackIdentifier={{ participantSid: participantId, videoTrackSid: trackId }}
        accessibilityLabel={label}
        style={StyleSheet.absoluteFill}
      />
    );
    // `receive` first drops what the same track showed before, so a track that is added and then
    // enabled is shown once.
    this.others.receive(trackId, () => showTrack({ participantId, trackId }, draw, this.props));
  };

  private settleCamera(isFilming: boolean) {
    this.isFilming = isFilming;
    // The library can also report a change that nobody waits for; then only `isFilming` is
    // updated.
    this.answerCamera?.(isFilming);
    this.answerCamera = undefined;
  }

  async setAudio(isOn: boolean): Promise<boolean> {
    // Muting skips the permission check, so `isMuted` is set before this method first waits.
    const isHeard = isOn && !this.isOver && (await isAllowed('microphone'));
    this.isMuted = !isHeard;
    await this.library?.setLocalAudioEnabled(isHeard);
    return isHeard;
  }

  async setVideo(isOn: boolean): Promise<boolean> {
    // Switching off needs no permission.
    const isPossible = !isOn || (await isAllowed('camera'));
    // Read after the check, since the room may have been joined or left meanwhile.
    const { library } = this;
    if (!library || !isPossible) return false;
    return new Promise((resolve) => {
      // Resolved by `settleCamera`, once the library reports a change or a failure. It is set
      // before the call, so that no report can come too early.
      this.answerCamera = resolve;
      void library.setLocalVideoEnabled(isOn);
    });
  }

  flip(): void {
    this.library?.flipCamera();
  }

  /** The library's view has to leave before it goes, or the microphone stays on. */
  leave(): void {
    this.isOver = true;
    this.others.leave();
    setPicture(OWN, undefined);
    // Has to come before `library` is unset; a second `leave` then finds nothing to disconnect.
    this.library?.disconnect();
    this.library = undefined;
  }
}
