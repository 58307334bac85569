export interface IncomingCall {
  /** A UUID. */
  id: string;
  callerName: string;
  onAnswer: () => Promise<void>;
  /** Also called when the system's own button ends the call after it was answered. */
  onEnd: () => Promise<void>;
}
