export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    ANNOUNCEMENT_UPDATE: [];
    /** A gift code has been answered: the next one must wait. */
    ANNOUNCEMENT_TIME: [];
  }

  interface RedPoints {
    announcementRP: boolean;
  }
}
