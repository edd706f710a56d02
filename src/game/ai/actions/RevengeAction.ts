/*
 * Entering starts the rest period and takes the last enemy as target; later blows can supply
 * another one while there is no valid target. Updates fight as long as the target is valid and
 * otherwise stand until the period is over. That period runs from entering, not from the last
 * blow, so after a fight longer than restMs the action succeeds at once.
 */
import { timer } from "../../../engine/time/Timer";
import type { Role } from "../../entity/Role";
import { GameCenter } from "../../GameCenter";
import { NpcModel } from "../../npc/NpcModel";
import { SceneUtil } from "../../scene/SceneUtil";
import { RUNNING, type Status, SUCCESS } from "../core/BehaviorNode";
import { FightAction } from "./FightAction";

/** Scenes of the boss city, where only players are struck back at. */
const BOSS_CITY = [53, 54, 55];

/** Strikes back at whoever hurts the role, then rests. */
export class RevengeAction extends FightAction {
  private restEnd = 0;

  constructor(
    owner: Role,
    private readonly restMs: number,
  ) {
    super("RevengeAction", owner);
  }

  override dispose(): void {
    this.owner.off("hurt", this, this.setTarget);
  }

  protected override onEnter(): boolean {
    this.restEnd = timer.now + this.restMs;
    this.stand();
    const enemy = this.owner.property.get("lastEnemy");
    if (!enemy) return false;
    this.owner.on("hurt", this, this.setTarget);
    // The listener hears later blows only, so the enemy already on record is set by hand.
    this.setTarget(enemy);
    return true;
  }

  protected override onUpdate(): Status {
    if (this.fighter.isCooldown()) return RUNNING;
    if (this.fighter.isValidTarget()) {
      this.tryCombat();
      return RUNNING;
    }
    if (timer.now >= this.restEnd) return SUCCESS;
    this.stand();
    return RUNNING;
  }

  protected override onExit(): void {
    this.dispose();
    this.letGo();
  }

  private setTarget(attackerId: number): void {
    // The first valid target is kept, whoever else strikes meanwhile.
    if (this.fighter.isValidTarget()) return;
    const attacker = GameCenter.instance.getRole(attackerId);
    const isLetGo = attacker?.isMonster() && BOSS_CITY.includes(SceneUtil.currScene);
    if (isLetGo || NpcModel.instance.isGathering) return;
    this.take(attacker?.isDeath() ? null : attacker);
  }
}
