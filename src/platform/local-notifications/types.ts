export interface LocalNotification {
  /** A later notification with the same id takes its place. */
  id: number;
  title: string;
  text: string;
  /** Removed when it is pressed. */
  autoCancel?: boolean;
  /** Android's accent colour. */
  color?: string;
  /** The labels of its buttons. */
  actions?: readonly string[];
  /** Comes back when it is pressed. */
  data?: Record<string, unknown>;
}

export interface NotificationPress {
  data: Record<string, any>;
  /** The label of the button, when one was pressed. */
  action?: string;
  /** Of a push that names its own screen, which the iPhone's notification service hands on. */
  payload?: Record<string, any>;
}

/** The notifications that the app itself shows on the phone. */
export interface LocalNotifications {
  /** Android's group of notifications, which its settings show by this name. */
  createChannel(id: string, name: string): Promise<void>;
  show(notification: LocalNotification): void;
  cancel(id: number): void;
  cancelAll(): void;
  /** Hears of every press, the one that launched the app included. */
  onPress(listener: (press: NotificationPress) => void): () => void;
  /** The iPhone's own name for the device, by which pushes reach it. Android has none. */
  onToken(listener: (token: string) => void): () => void;
}
