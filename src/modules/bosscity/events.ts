export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    AncientCityDataUpdate: [];
    GetAncientCityLimitInfoUpdate: [];
    /** The points of the player's guild have changed. */
    AncientCityCityPointUpdate: [];
  }
  interface RedPoints {
    bossCityRP1: boolean;
    bossCityRP2: boolean;
    bossCityRP3: boolean;
    bossCityRP4: boolean;
  }
}
