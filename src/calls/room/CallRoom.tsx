import { omit } from 'es-toolkit/object/omit';
import { Component, createRef, type ReactNode } from 'react';

import { VideoRoom, type ParticipantState, type RoomTrack } from '@/platform/room';
import { EnvironmentConfig } from '@/services/config';
import { Utils } from '@/services/utils';

interface State {
  status: 'disconnected' | 'connecting' | 'connected';
  otherSide: ParticipantState;
  isAudioEnabled: boolean;
  isVideoEnabled: boolean;
  /** The other side's pictures, by their ids. */
  videoTracks: Record<string, RoomTrack>;
}

export interface RoomView extends State {
  toggleAudio: () => void;
  toggleVideo: () => void;
  flipCamera: () => void;
}

interface CallRoomProps {
  /** The other side can be heard. */
  onMeet?: () => void;
  children: (room: RoomView) => ReactNode;
}

/** A stay in a video room. It ends, and frees the microphone and the camera, with this component. */
export class CallRoom extends Component<CallRoomProps, State> {
  override state: State = {
    status: 'disconnected',
    otherSide: 'connecting',
    isAudioEnabled: true,
    isVideoEnabled: false,
    videoTracks: {},
  };

  private readonly room = createRef<VideoRoom>();
  /** What was pressed last, which also holds when the room is joined anew. */
  private isMuted = false;

  /**
   * Joins with the microphone on and the camera off, or to listen where the microphone is refused. That
   * is no matter for a warning: somebody has just answered a call.
   */
  connect = async (roomName = '', accessToken = '') => {
    this.setState({ status: 'connecting' });
    await Utils.askForMicrophone();
    const { isVideoEnabled: enableVideo } = this.state;
    this.room.current?.connect({ roomName, accessToken, enableVideo });
    await this.setAudio(!this.isMuted);
  };

  disconnect = () => this.room.current?.disconnect();

  private async setAudio(isOn: boolean) {
    const isAudioEnabled = await this.room.current?.setLocalAudioEnabled(isOn);
    this.setState({ isAudioEnabled: Boolean(isAudioEnabled) });
  }

  toggleAudio = async () => {
    const isOn = !this.state.isAudioEnabled;
    this.isMuted = !isOn;
    if (!isOn || (await Utils.checkCallDevice('microphone'))) await this.setAudio(isOn);
  };

  toggleVideo = async () => {
    const isOn = !this.state.isVideoEnabled;
    if (isOn && !(await Utils.checkCallDevice('camera'))) return;
    const isVideoEnabled = await this.room.current?.setLocalVideoEnabled(isOn);
    this.setState({ isVideoEnabled: Boolean(isVideoEnabled) });
  };

  flipCamera = () => this.room.current?.flipCamera();

  onRoomDidConnect = () => this.setState({ status: 'connected' });

  onRoomLost = (error?: Error) => {
    Utils.log('Video room ===> ', error);
    this.setState({ status: 'disconnected', isAudioEnabled: false, isVideoEnabled: false });
  };

  onParticipantStateChange = (otherSide: ParticipantState) => {
    this.setState({ otherSide });
    if (otherSide === 'connected') this.props.onMeet?.();
  };

  onParticipantAddedVideoTrack = (track: RoomTrack) =>
    this.setState(({ videoTracks }) => ({
      videoTracks: { ...videoTracks, [track.trackId]: track },
    }));

  onParticipantRemovedVideoTrack = ({ trackId }: RoomTrack) =>
    this.setState(({ videoTracks }) => ({ videoTracks: omit(videoTracks, [trackId]) }));

  override render() {
    return (
      <>
        <VideoRoom
          ref={this.room}
          service={EnvironmentConfig.call_base_url}
          onRoomDidConnect={this.onRoomDidConnect}
          onRoomDidDisconnect={this.onRoomLost}
          onRoomDidFailToConnect={this.onRoomLost}
          onParticipantStateChange={this.onParticipantStateChange}
          onParticipantAddedVideoTrack={this.onParticipantAddedVideoTrack}
          onParticipantRemovedVideoTrack={this.onParticipantRemovedVideoTrack}
        />
        {this.props.children({
          ...this.state,
          toggleAudio: () => void this.toggleAudio(),
          toggleVideo: () => void this.toggleVideo(),
          flipCamera: this.flipCamera,
        })}
      </>
    );
  }
}
