export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** Whether the fights of a copy are merged has become known, or has changed. */
    GUANGHUAN_COPY_JION_TIME_UPDATE: [];
  }
}
