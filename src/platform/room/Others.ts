import type { ParticipantState, VideoRoomProps } from './types';

/** Who else is in a room of Twilio's, and what is heard and seen of them. */
export class Others {
  private readonly ids = new Set<string>();
  /** They end what is heard and seen, by its tracks. */
  private readonly endings = new Map<string, () => void>();

  constructor(private readonly props: VideoRoomProps) {}

  /** Tells how this device is connected to them, if there are any. */
  tell(state: ParticipantState): void {
    if (this.ids.size) this.props.onParticipantStateChange(state);
  }

  meet(id: string): void {
    this.ids.add(id);
    this.tell('connected');
  }

  /** Somebody who comes back can be there twice for a while. */
  part(id: string): void {
    this.ids.delete(id);
    if (!this.ids.size) this.props.onParticipantStateChange('left');
  }

  /** Starts to play or show a track; `start` results in what ends it. */
  receive(trackId: string, start: () => () => void): void {
    this.drop(trackId);
    this.endings.set(trackId, start());
  }

  drop(trackId: string): void {
    this.endings.get(trackId)?.();
    this.endings.delete(trackId);
  }

  leave(): void {
    [...this.endings.keys()].forEach((trackId) => this.drop(trackId));
  }
}
