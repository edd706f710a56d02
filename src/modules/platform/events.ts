export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    WX_GALLERY_STATUS_UPDATE: [];
    /** The host has brought the game back to the player. */
    ON_GAMESHOW: [];
  }
  interface RedPoints {
    rpWXGalleryRP: boolean;
    rpQQGalleryRP: boolean;
  }
}
