export interface AlertButton {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
}

export interface AlertOptions {
  title: string;
  message?: string;
  /** At most three; a single "OK" when left out. */
  buttons?: AlertButton[];
  /** Whether it can be closed without a button: the back button, Escape or a press beside it. */
  cancelable?: boolean;
  /** Called once it is gone, answered or not, and at once if it is left out. */
  onClose?: () => void;
}

export const alertKey = ({ title, message, buttons }: AlertOptions) =>
  JSON.stringify([title, message, buttons?.map(({ text }) => text)]);
