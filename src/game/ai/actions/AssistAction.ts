/*
 * Looks up the role behind the player's assistTargetId; once it is found it becomes the chosen
 * target and the action succeeds. Until then the owner walks to the noted position, and the action
 * fails if that walk ends without the role turning up.
 */
import type { Role } from "../../entity/Role";
import { GameCenter } from "../../GameCenter";
import { FAILURE, RUNNING, type Status, SUCCESS } from "../core/BehaviorNode";
import { chooseTarget } from "../targetChoosers";
import { FightAction } from "./FightAction";

/** Answers a cry for help: walks to where it came from and makes the enemy the chosen target. */
export class AssistAction extends FightAction {
  private hasWalked = false;

  constructor(owner: Role) {
    super("AssistAction", owner);
  }

  protected override onEnter(): boolean {
    return this.player.assistTargetId > 0;
  }

  protected override onUpdate(): Status {
    const { assistTargetId, assistTargetPos } = this.player;
    const role = GameCenter.instance.getRole(assistTargetId);
    if (role) {
      chooseTarget(role);
      return SUCCESS;
    }
    if (this.mover.running) return RUNNING;
    if (this.hasWalked || !assistTargetPos) return FAILURE;
    this.hasWalked = true;
    this.mover.moveToCoordinate(assistTargetPos);
    return RUNNING;
  }

  protected override onExit(): void {
    // Runs after success and failure alike, and hands in 0, an id that onEnter() refuses.
    this.player.selectAssist(0);
  }
}
