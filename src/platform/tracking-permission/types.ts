/** "unavailable" where the system has no such question. */
export type TrackingStatus = 'authorized' | 'denied' | 'not-determined' | 'unavailable';

/** Whether other companies' services may recognise the host. */
export interface TrackingPermission {
  status(): Promise<TrackingStatus>;
  /** Asks with the system's own prompt, which the system shows once. */
  request(): Promise<TrackingStatus>;
}
