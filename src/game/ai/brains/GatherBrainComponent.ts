/*
 * Ties death, control and selection to their actions and leaves no fighting action in the list, as
 * Revenge refuses to start.
 */
import type { Role } from "../../entity/Role";
import { AbnormalAction } from "../actions/AbnormalAction";
import { DeathAction } from "../actions/DeathAction";
import { NpcTriggerAction } from "../actions/NpcTriggerAction";
import { Revenge } from "../actions/Revenge";
import { CONTROL, DEATH, RoleSceneAIComponent, SELECTION } from "./RoleSceneAIComponent";

/** Gathers what the player has chosen. */
export class GatherBrainComponent extends RoleSceneAIComponent {
  constructor(owner: Role) {
    // With true the NPC action looks for the next NPC of the chosen occ after each trigger, and
    // keeps running while there is none.
    super(owner, (when) => [
      when(DEATH, new DeathAction(owner)),
      when(CONTROL, new AbnormalAction(owner)),
      when(SELECTION, new NpcTriggerAction(owner, true)),
      new Revenge(owner),
    ]);
  }
}
