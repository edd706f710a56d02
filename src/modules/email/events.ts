export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** Mails have come, changed or gone. */
    EMAIL_UPDATE: [];
    /** The mail that is being read has changed. */
    EMAIL_SINGLE_UPDATE: [];
  }

  interface RedPoints {
    emailRP: boolean;
  }
}
