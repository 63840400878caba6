export interface Size {
  width: number;
  height: number;
}

export interface NetworkState {
  connected: boolean;
  type: 'wifi' | 'cellular' | 'other' | 'none';
  /** Of a cellular network, where the phone tells it. */
  generation?: '2g' | '3g' | '4g' | '5g';
}

export interface Device {
  /** `com.<tenant>.<flavor>`: chooses the edition. */
  readonly bundleId: string;
  readonly appVersion: string;
  readonly uniqueId: string;
  readonly platform: 'android' | 'ios';
  readonly osVersion: string;
  /** Android's API level; 0 elsewhere. */
  readonly apiLevel: number;
  /** Language, underscore, region, as in "ar_EG"; empty when the device tells none. */
  locale(): string;
  window(): Size;
  screen(): Size;
  pixelRatio(): number;
  /** From 0 to 1, or nothing when unknown. */
  battery(): Promise<number | undefined>;
  network(): Promise<NetworkState | undefined>;
}
