export interface ChatSettings {
  /** The app's account at the chat service. */
  appId: string;
  /** Keeps what was read on the phone. */
  localCache: boolean;
  /** Lets the service send its pushes to this device while a user is connected. */
  registerPushToken: boolean;
  /** What the channel list tells about a channel. */
  channelList: { typingIndicator: boolean; receiptStatus: boolean };
  userMentions: boolean;
  primaryColor: string;
}

export interface ChatUser {
  id: string;
  nickname?: string;
}

/** The hosted service through which hosts and guests write to each other. */
export interface Chat {
  start(settings: ChatSettings): void;
  connect(user: ChatUser): Promise<void>;
  disconnect(): Promise<void>;
  /** Ends the service's pushes to this device; the user must still be connected. */
  unregisterPushToken(): Promise<void>;
  /** Tells the number of unread messages now and after every change. */
  onUnreadCount(listener: (count: number) => void): () => void;
}
