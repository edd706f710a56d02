/*
 * Builds the action list for the player's role on one war map and leaves running, interrupts and
 * listeners to the base class. The same target picker goes to the boss action and to the patrol
 * action, so both ask one source for their place, while the owner lookup goes to the boss action
 * alone.
 */
import type { Role } from "../../entity/Role";
import { AbnormalAction } from "../actions/AbnormalAction";
import { BossChaseAndAttack } from "../actions/BossChaseAndAttack";
import { DeathAction } from "../actions/DeathAction";
import { PatrolRevenge } from "../actions/PatrolRevenge";
import type { PatrolTarget } from "../actions/PatrolTarget";
import { PlayerChaseAndAttack } from "../actions/PlayerChaseAndAttack";
import { Rest } from "../actions/Rest";
import { CONTROL, DEATH, RoleSceneAIComponent } from "./RoleSceneAIComponent";

const BOSS_SIGHT = 600;

/** In the war of the nine gates: the boss first, then whoever wants him too. */
export class JiuMenWarBrainComponent extends RoleSceneAIComponent {
  /**
   * Makes a REVIVED status trigger the DEATH event just as DEAD does.
   */
  protected override readonly heedsRevival = true;

  constructor(owner: Role, selectTargetPos: PatrolTarget, getBossOnwer: (occ: number) => number) {
    super(owner, (when) => [
      when(DEATH, new DeathAction(owner)),
      when(CONTROL, new AbnormalAction(owner)),
      new BossChaseAndAttack(owner, BOSS_SIGHT, selectTargetPos, getBossOnwer, false),
      new PlayerChaseAndAttack(owner),
      new PatrolRevenge(owner, selectTargetPos),
      new Rest(owner),
    ]);
  }
}
