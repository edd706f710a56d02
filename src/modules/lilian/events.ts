export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** Whether the fights of a copy are merged has become known, or has changed. */
    GUANGHUAN_COPY_JION_TIME_UPDATE: [];
    /** The trial in which the player is has brought something, or a new chance. */
    LILIAN_TRIAL_GOES_ON: [];
  }
}
