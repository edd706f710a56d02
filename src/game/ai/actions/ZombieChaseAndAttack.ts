/*
 * After each cooldown the target is picked again from the zombies at any distance, then a skill is
 * cast at it; no step here moves the role.
 */
import type { Role } from "../../entity/Role";
import { FAILURE, RUNNING, type Status } from "../core/BehaviorNode";
import { FightAction } from "./FightAction";

/** Shoots at the nearest zombie. Nobody leaves his place: the zombies come by themselves. */
export class ZombieChaseAndAttack extends FightAction {
  constructor(owner: Role) {
    super("ZombieChaseAndAttack", owner);
  }

  /**
   * Being an arrow function it keeps its object, so it can be handed on by itself as a condition,
   * such as the one Rest accepts.
   */
  readonly hasPrey = (): boolean => this.findMonster(Number.POSITIVE_INFINITY) !== undefined;

  protected override onEnter(): boolean {
    return this.hasPrey();
  }

  protected override onUpdate(): Status {
    if (this.fighter.isCooldown()) return RUNNING;
    if (!this.take(this.findMonster(Number.POSITIVE_INFINITY))) return FAILURE;
    this.fighter.combat(this.caster.selectSkill());
    return RUNNING;
  }

  protected override onExit(): void {
    this.letGo();
  }
}
