/**
 * Adds the event and the two red-dot keys of this module to the shared interfaces; the empty
 * export makes the file a module, which such an addition needs.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    SecretaryUpdate: [];
  }

  interface RedPoints {
    secretaryRP: boolean;
    secretaryRelationRP: boolean;
  }
}
