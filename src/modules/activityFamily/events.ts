export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** How far the guild is with its goals. */
    ActivityFamilyNameInfo: [];
  }

  interface RedPoints {
    familyNameRP: boolean;
  }
}
