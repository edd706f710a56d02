/**
 * Declares the event, without arguments, that tells listeners to read the bind status again.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    UPDATE_BIND_PHONE_STATUS: [];
  }
}
