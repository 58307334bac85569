/** A message of the push service. All data are texts. */
export interface PushMessage {
  data?: Record<string, string>;
  /** What the service itself shows while the app is in the background. */
  notification?: { title?: string; body?: string };
}

type Listener = (message: PushMessage) => void;

export interface PushService {
  /** Where the service reaches this device; null or a rejection where there is no service. */
  getPushToken: () => Promise<string | null>;
  /** Nothing sent to the old token arrives any more. */
  deletePushToken: () => Promise<void>;
  /** Hears of each new token that the service gives the device, until the result is called. */
  onPushTokenRefresh: (listener: (token: string) => void) => () => void;
  /** Hears the messages that arrive while the app is in use, until the result is called. */
  onPushMessage: (listener: Listener) => () => void;
  /** For all other messages. It works without any screen, and its promise keeps the app awake. */
  setBackgroundHandler: (handler: (message: PushMessage) => Promise<void>) => void;
  /** The message whose notice opened the app. */
  getOpeningMessage: () => Promise<PushMessage | null>;
  /** Hears of notices that are tapped while the app is in the background. */
  onMessageOpened: (listener: Listener) => () => void;
}
