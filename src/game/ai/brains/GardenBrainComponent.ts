/*
 * Sets up the list of actions for the role, with death, control and the player's selection tied to
 * their own conditions. The sequence puts going to the event's area before the fight there.
 */
import { PlayerModel } from "../../../modules/player/PlayerModel";
import { xianfuFacts } from "../../../modules/xianfu/facts";
import type { Role } from "../../entity/Role";
import { AbnormalAction } from "../actions/AbnormalAction";
import { ChaseAndAttack } from "../actions/ChaseAndAttack";
import { DeathAction } from "../actions/DeathAction";
import { MONSTERS } from "../actions/FightAction";
import { GotoSpawnpoint } from "../actions/GotoSpawnpoint";
import { NpcTriggerAction } from "../actions/NpcTriggerAction";
import { Revenge } from "../actions/Revenge";
import { Sequence } from "../core/Sequence";
import { CONTROL, DEATH, RoleSceneAIComponent, SELECTION } from "./RoleSceneAIComponent";

const SIGHT = 1000;
const NOWHERE = -1;

/** At home on the estate: goes to where something happens and fights there. */
export class GardenBrainComponent extends RoleSceneAIComponent {
  constructor(owner: Role) {
    // The place is handed over as a function, not as a number, so it can follow the selection and
    // the event after the brain is made.
    super(owner, (when) => [
      when(DEATH, new DeathAction(owner)),
      when(CONTROL, new AbnormalAction(owner)),
      when(SELECTION, new NpcTriggerAction(owner)),
      new Sequence().addChild(new GotoSpawnpoint(owner, placeOfEvent)).addChild(new ChaseAndAttack(owner, SIGHT)),
      new Revenge(owner),
    ]);
  }
}

/**
 * Any choice other than monsters gives -1. The constructor above uses this constant only when a
 * brain is made, after the module has been evaluated.
 */
const placeOfEvent = (): number =>
  PlayerModel.instance.selectTargetType === MONSTERS ? xianfuFacts.eventArea() : NOWHERE;
