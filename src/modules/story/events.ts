/**
 * Declares the event that carries the id of a finished dialogue.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    dialoge_complete: [dialogueId: number];
  }
}
