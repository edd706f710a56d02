/*
 * Picks monsters within a radius and leaves the walking and striking to FightAction. Entry hangs
 * on blockReason(), whose answer stays in enterBlockReason; each update then notes through
 * because() which branch decided. A target is kept while it is valid and within the radius, and a
 * new one is sought only otherwise.
 */
import { WindowManager } from "../../../modules/core/WindowManager";
import { TaskModel } from "../../../modules/task/TaskModel";
import type { Role } from "../../entity/Role";
import { SceneUtil } from "../../scene/SceneUtil";
import { FAILURE, RUNNING, type Status } from "../core/BehaviorNode";
import { switches } from "../switches";
import { FightAction, MONSTERS, TARGET_WINDOW } from "./FightAction";

/** Fights the nearest monsters, one after the other. */
export class ChaseAndAttack extends FightAction {
  constructor(
    owner: Role,
    private readonly radius: number,
  ) {
    super("ChaseAndAttack", owner);
  }

  protected override onEnter(): boolean {
    this.enterBlockReason = this.blockReason();
    return this.enterBlockReason === -1;
  }

  protected override onUpdate(): Status {
    const { fighter } = this;
    // A cooldown is waited out before anything else, so even the joystick ends the action only
    // afterwards.
    if (fighter.isCooldown()) return this.because(1, RUNNING);
    if (TaskModel.instance.showJoyStick) {
      fighter.setTarget(null);
      return this.because(2, FAILURE);
    }
    if (this.player.selectTargetType !== MONSTERS) return this.because(3, FAILURE);
    if (!fighter.isValidTarget()) {
      // When no monster fits, take() has also dropped the old target.
      if (!this.take(this.findMonster(this.radius))) return this.because(4, FAILURE);
    } else if (!fighter.isValidRange(this.radius) && !this.take(this.findMonster(this.radius))) {
      WindowManager.instance.close(TARGET_WINDOW);
      return this.because(5, FAILURE);
    }
    this.tryCombat();
    return this.because(6, RUNNING);
  }

  protected override onExit(): void {
    this.letGo();
  }

  /**
   * Gives -1 for a free way, else the number of the first obstacle; the auto-fight switch counts
   * only in common scenes.
   */
  private blockReason(): number {
    if (this.player.selectTargetType !== MONSTERS) return 1;
    if (SceneUtil.isCommonScene && !switches.isOpenAutoFight) return 2;
    return TaskModel.instance.showJoyStick ? 3 : -1;
  }
}
