/** How this install came about, as the service found out. Its texts can hold JSON. */
export interface InstallConversion {
  is_first_launch?: boolean | string;
  af_status?: string;
  media_source?: string;
  campaign?: string;
}

export interface AttributionSettings {
  devKey: string;
  /** The app's number in Apple's store. */
  appId: string;
  /** Seconds that an iPhone's first report waits for the host's answer on tracking. */
  waitForTracking: number;
}

/** The service that tells which advertisement led to an install. */
export interface Attribution {
  start(settings: AttributionSettings): Promise<void>;
  onInstallConversion(listener: (conversion: InstallConversion) => void): () => void;
  sendEvent(name: string, values: Record<string, unknown>): Promise<void>;
}
