export type AppState = 'active' | 'background' | 'inactive';

export interface App {
  state(): AppState;
  /** Answers how to stop listening. */
  onStateChange(listener: (state: AppState) => void): () => void;
  /** The system started the app without a screen, for background work. */
  isHeadless(): boolean;

  /** The link that opened the app. */
  launchLink(): Promise<string | null>;
  onLink(listener: (link: string) => void): () => void;

  /** Opens a web page, the dialler, a map, mail, a store or another app; false when it can't. */
  open(link: string): Promise<boolean>;
  canOpen(link: string): Promise<boolean>;
  openSettings(): Promise<void>;
  openLocationSettings(): Promise<void>;
  /**
   * Starts one of Android's settings screens by its action name; false elsewhere. `data` is the address
   * of what is to be set.
   */
  startAndroidSettings(action: string, data?: string): Promise<boolean>;

  /** Tells a browser's screen readers which language the texts are in; phones don't ask. */
  setLanguage(language: string): void;
  /** Loads the app's code again from the start. */
  restart(): Promise<void>;
  exit(): void;

  /** The last handler is asked first; one that answers true has dealt with the press. */
  onHardwareBack(handler: () => boolean): () => void;
}
