export type Position = {
  latitude: number;
  longitude: number;
  /** The greatest error in metres; null if unknown. */
  accuracy: number | null;
};

export type PositionOptions = {
  /** Exact to about ten metres in place of a hundred, but slower. */
  highAccuracy: boolean;
  /** The request fails after this many milliseconds. */
  timeout: number;
  /** An earlier position is used if it is not older than this many milliseconds. */
  maximumAge: number;
};

export type Location = {
  /** Fails without one of the `locationPermissions` of `@/platform/permissions`. */
  getPosition(options: PositionOptions): Promise<Position>;
};
