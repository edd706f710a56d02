/** The app shell around the game; its glue puts the real calls here, other hosts have none. */
export const AppPlatform = {
  /** Crash reports name the role. */
  setCrashID: (_actorId: number): void => {},
};
