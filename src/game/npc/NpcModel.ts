import { ModulesUtil } from "../../modules/common/ModulesUtil";

/** What the player's role is doing at an NPC. */
export class NpcModel {
  static get instance(): NpcModel {
    return ModulesUtil.getInstance(NpcModel);
  }

  isGathering = false;
  /** The role id of the NPC that the player has last set off. */
  triggeredNpcId = 0;
  /** Nobody has acted yet on what was set off. */
  isTriggerNew = false;
  /** How long the gathering takes that goes on. */
  gatherMs = 0;
}
