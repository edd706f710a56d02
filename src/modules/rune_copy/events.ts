export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** What is known of the rune tower or of its dial has changed. */
    RUNE_COPY_UPDATE: [];
    DIAL_RESULT_UPDATE: [];
    /** The dial has to stop without a prize. */
    DIAL_RESULT_ERROR: [];
  }

  interface RedPoints {
    runeCopyRP: boolean;
  }
}
