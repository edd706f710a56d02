import type { Player } from "../game/Player";
import { Human } from "./Human";

/** A role that its own player leads. */
export class Fighter extends Human {
  /** The player's own client has the role already. */
  isShown = false;

  override get player(): Player {
    return this.person;
  }
}
