export interface RunningUpdate {
  /** The app version that the release was made for. */
  appVersion: string;
  /** The letter v and the release's number. */
  label: string;
}

/** What the service is doing, or the code of its failure. */
export type UpdateStatus =
  'checking' | 'downloading' | 'installing' | 'up-to-date' | 'installed' | (string & {});

/**
 * Newer releases of the app's code. Only those signed for the build's public key are taken; a build
 * without a key takes none.
 */
export interface Updates {
  /** The release that runs now; nothing when it is the code that was installed with the app. */
  running(): Promise<RunningUpdate | undefined>;
  /** Looks for a newer release and gets it ready for the next start of the app. */
  check(onStatus: (status: UpdateStatus) => void): Promise<void>;
}
