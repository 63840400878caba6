type Fields = Record<string, unknown>;

/** The app's own native analytics module. Everything fails where a build has no such module. */
export interface AnalyticsBridge {
  configure(): Promise<void>;
  /** Starts the collection of mobile analytics, which is off until the app asks for it. */
  startCollection(): Promise<void>;
  /** The main event channel. */
  sendEventSegment(event: string, properties: Fields): void;
  /** The second event channel. */
  sendEventCleverTap(event: string, properties: Fields): void;
  setScreen(name: string): void;
  sendIdentityEvent(identity: Fields): void;
  reset(): void;
}
