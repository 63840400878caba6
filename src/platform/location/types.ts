export interface Coordinates {
  latitude: number;
  longitude: number;
}

/** Why there is no position: 1 not allowed, 2 unavailable (switched off, say), 3 it took too long. */
export type PositionFailure = 1 | 2 | 3;

export type PositionAnswer = { found: Coordinates } | { failure: PositionFailure };

interface PositionRequest {
  highAccuracy: boolean;
  /** Milliseconds. */
  timeLimit: number;
}

/** The permission for it is asked for with the port "permissions". */
export interface Location {
  /** The device's position once. */
  position(request: PositionRequest): Promise<PositionAnswer>;
  /** Whether location is on for the whole phone, after asking to switch it on where one can. */
  switchOn(): Promise<boolean>;
}
