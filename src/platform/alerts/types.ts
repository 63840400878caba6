export interface AlertButton {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
}

export interface AlertContent {
  title: string;
  message?: string;
  /** In the order in which they are shown; one "OK" when there are none. */
  buttons?: AlertButton[];
  /** Whether a press beside it or the back button closes it; it does when not told. */
  dismissable?: boolean;
}

export interface Alerts {
  /** Blocks the screen until it is answered, also after the screen that raised it has gone. */
  show(alert: AlertContent): void;
}
