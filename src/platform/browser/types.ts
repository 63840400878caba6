/** The system's browser over the app: a page that is none of the app's own business. */
export interface Browser {
  /** Resolves when the host has come back, where the system tells; rejects when it can't open. */
  open(url: string): Promise<void>;
}
