export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** Whether the fights of a copy are merged has become known, or has changed. */
    GUANGHUAN_COPY_JION_TIME_UPDATE: [];
    /** How far the player is in the partner trial. */
    GET_COPY_HUOBAN: [];
    /** How far the player is in the sky-eye trial, or who was there first. */
    GET_COPY_SKYEYE: [];
    /** The trial in which the player is has brought something, or a new chance. */
    LILIAN_TRIAL_GOES_ON: [];
  }

  interface RedPoints {
    huoban_shilianRP: boolean;
  }
}
