export interface PublisherProps {
  /** Where the picture goes. */
  address: string;
  /** The host's token of the operator's services. */
  token: string;
  camera: 'front' | 'back';
  /** The viewers don't hear the host. */
  isMuted: boolean;
  /** The camera's light is to be on. */
  isLit: boolean;
  /** The camera has none that could be turned on. */
  onNoLight: () => void;
  /** Names the host's own picture. */
  label: string;
  /** It is not sent any more, and won't be by itself. */
  onLost: () => void;
}

/** What a screen does with its camera publisher, by its ref. */
export interface PublisherOperations {
  /** Resolves once the picture is sent. Rejects with an error whose text tells people why not. */
  start: () => Promise<void>;
  /** The host still sees himself. */
  stop: () => void;
}
