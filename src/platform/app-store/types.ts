/** The store from which the phone installed the app. */
export interface AppStore {
  /** The version that the store offers now. */
  latestVersion(): Promise<string>;
  /** Asks for a rating with the system's own prompt; tells whether the system showed it. */
  askForReview(): Promise<boolean>;
}
