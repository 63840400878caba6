/** A push as the service delivers it: what the phone shows, and fields for the app. */
export interface PushMessage {
  notification?: { title?: string; body?: string; [field: string]: unknown };
  data?: Record<string, any>;
}

export interface Push {
  /**
   * Takes the pushes that arrive while the app is in the background or closed. Set it while the
   * code loads: the phone may have started the app only for this.
   */
  setBackgroundHandler(handler: (message: PushMessage) => void): void;
  /** A push arrived while the app was open. */
  onMessage(listener: (message: PushMessage) => void): () => void;
  /** A push was pressed and brought the app back from the background. */
  onOpened(listener: (message: PushMessage) => void): () => void;
  /** The push whose press launched the app. */
  initialMessage(): Promise<PushMessage | null>;
  /** The messaging service's name for this device; empty when it has none. */
  token(): Promise<string>;
}
