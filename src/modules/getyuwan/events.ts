export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** The time until the gift has changed, or the gift has been claimed. */
    GETYUWAN_UPDATE: [];
    /** The server has answered a claim. */
    GETYUWAN_EVENT_GET: [];
  }

  interface RedPoints {
    yuwanRp: boolean;
  }
}
