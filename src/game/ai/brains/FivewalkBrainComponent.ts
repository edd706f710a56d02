/*
 * Gives the role a short list of actions: one for death, one for control, and otherwise MoveToArea
 * with the sight of 1000.
 */
import type { Role } from "../../entity/Role";
import { AbnormalAction } from "../actions/AbnormalAction";
import { DeathAction } from "../actions/DeathAction";
import { MoveToArea } from "../actions/MoveToArea";
import { CONTROL, DEATH, RoleSceneAIComponent } from "./RoleSceneAIComponent";

const SIGHT = 1000;

/** Holds one of the five areas. */
export class FivewalkBrainComponent extends RoleSceneAIComponent {
  protected override readonly heedsRevival = true;
  /**
   * This fits the list below, in which no action is tied to SELECTION.
   */
  protected override readonly heedsSelection = false;

  constructor(owner: Role) {
    super(owner, (when) => [
      when(DEATH, new DeathAction(owner)),
      when(CONTROL, new AbnormalAction(owner)),
      new MoveToArea(owner, SIGHT),
    ]);
  }
}
