import type { Role } from "../../entity/Role";
import { Action } from "./Action";

/** The place of revenge in scenes of peace: nobody strikes back there. */
export class Revenge extends Action {
  constructor(owner: Role) {
    super("Revenge", owner);
  }

  protected override onEnter(): boolean {
    return false;
  }
}
