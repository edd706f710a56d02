/*
 * Two actions for the hero's behaviour tree: one fights the chosen role, the other sets off the
 * chosen thing. Both take the choice from QtmPlayerModel and refuse to start when nothing of their
 * kind is chosen. While running they walk until the target is in reach, then strike or trigger it,
 * and they clean up in onExit.
 */
import { Action } from "../../game/ai/actions/Action";
import { FightAction } from "../../game/ai/actions/FightAction";
import { FAILURE, RUNNING, type Status, SUCCESS } from "../../game/ai/core/BehaviorNode";
import type { Role } from "../../game/entity/Role";
import { cellOf } from "../../game/map/cells";
import { QtmSceneCfg } from "../config/QtmSceneCfg";
import { COUNTS, FIGHTS, QtmPlayerModel } from "./QtmPlayerModel";

/**
 * Stands for no choice of the wanted kind.
 */
const NOBODY = -1;
const REACH = 64;

/**
 * The chosen id if the choice is of this kind, otherwise NOBODY. With id 7 chosen as COUNTS,
 * chosen(COUNTS) gives 7 and chosen(FIGHTS) gives -1.
 */
const chosen = (kind: number): number => {
  const { selectTargetType, selectTargetId } = QtmPlayerModel.instance;
  return selectTargetType === kind ? selectTargetId : NOBODY;
};

/** Walks to whom the player has chosen and strikes him; the blow settles who is the stronger. */
export class QtmMoveToMonster extends FightAction {
  /** The blow is on its way. On a slow phone that takes longer than the pause behind it: it lands all the same. */
  private isStriking = false;

  constructor(owner: Role) {
    super("QtmMoveToMonster", owner);
  }

  protected override onEnter(): boolean {
    this.enterBlockReason = chosen(FIGHTS) === NOBODY ? 1 : -1;
    if (this.enterBlockReason === 1) return false;
    this.letGo();
    return true;
  }

  protected override onUpdate(): Status {
    // This comes ahead of the checks on the target: a blow under way is waited for even if the
    // choice or the target is gone by now.
    if (this.isStriking || this.fighter.isCooldown()) return this.because(1, RUNNING);
    if (chosen(FIGHTS) === NOBODY) return this.because(2, FAILURE);
    const target = this.center.getRole(chosen(FIGHTS));
    if (!target || target.isDeath()) return this.because(5, FAILURE);
    this.fighter.setTarget(target);
    if (this.fighter.isValidRange()) {
      // The flag and the listener are in place before the blow starts, so a completion that comes
      // at once is not missed.
      this.isStriking = true;
      this.owner.once("playerCombatComplete", this, this.settle);
      this.strike();
    } else if (!this.mover.running) this.chase();
    return this.because(4, RUNNING);
  }

  /**
   * Takes the listener off as well, otherwise a blow that was broken off could still be settled
   * later, against whoever is the target by then.
   */
  protected override onExit(): void {
    this.isStriking = false;
    this.owner.off("playerCombatComplete", this, this.settle);
    this.letGo();
  }

  /**
   * Runs when the blow has landed and publishes the skill against the fighter's target of that
   * moment. Clearing the flag lets onUpdate go on to its other checks.
   */
  private settle(): void {
    this.isStriking = false;
    const { target } = this.fighter;
    if (target) this.owner.publish("useSkill", target.id, this.caster.selectSkill());
  }
}

/** Walks to what the player has chosen and uses it up. */
export class QtmNpcTriggerAction extends Action {
  private target: Role | null = null;

  constructor(owner: Role) {
    super("QtmNpcTriggerAction", owner);
  }

  protected override onEnter(): boolean {
    return chosen(COUNTS) !== NOBODY;
  }

  protected override onUpdate(): Status {
    const id = chosen(COUNTS);
    if (id === NOBODY) return this.because(1, FAILURE);
    // Looked up once and kept until onExit lets go of it.
    this.target ??= this.center.getRole(id) ?? null;
    const place = this.target?.property.get("transform");
    if (!this.target || !place) return this.because(2, FAILURE);
    // Nearness is measured to where the target stands, while the walk leads to its configured
    // cell. A walk that is under way is not ordered again.
    if (!this.isNearPoint(place, REACH)) {
      const pos = QtmSceneCfg.instance.getMonster(id)?.pos ?? [];
      if (!this.mover.running) this.mover.moveToCoordinate(cellOf(pos));
      return RUNNING;
    }
    this.mover.stop();
    this.target.publish("trigger");
    return SUCCESS;
  }

  protected override onExit(): void {
    this.target = null;
    this.mover.stop();
  }
}
