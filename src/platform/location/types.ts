export type Position = {
  latitude: number;
  longitude: number;
  /** Within how many metres it is right; null when unknown. */
  accuracy: number | null;
};

export type PositionOptions = {
  /** To within some ten metres, which takes longer than the hundred that a map is content with. */
  highAccuracy: boolean;
  /** In milliseconds; without a position until then the request fails. */
  timeout: number;
  /** How many milliseconds ago a position may have been taken to be good enough. */
  maximumAge: number;
};

export type Location = {
  /** Fails without the permission: see `locationPermissions` of `@/platform/permissions`. */
  getPosition(options: PositionOptions): Promise<Position>;
};
