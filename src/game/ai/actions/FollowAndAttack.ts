/*
 * Keeps the owner within a radius of its leader and strikes the leader's target, never one it
 * found itself. Catching up goes before fighting, and beside a leader with nothing in range the
 * action fails.
 */
import type { Role } from "../../entity/Role";
import { CombatComponent } from "../../roles/CombatComponent";
import { FAILURE, RUNNING, type Status } from "../core/BehaviorNode";
import { FightAction } from "./FightAction";

/** Stays with a leader and fights what he fights. */
export class FollowAndAttack extends FightAction {
  /**
   * Undefined when the leader has no CombatComponent; then the owner can only follow.
   */
  private readonly example: CombatComponent | undefined;

  constructor(
    owner: Role,
    private readonly leader: Role,
    private readonly radius: number,
  ) {
    super("FollowAndAttack", owner);
    this.example = leader.getComponentByCls(CombatComponent);
  }

  protected override onEnter(): boolean {
    return !this.isInReach || (this.example?.isValidTarget() ?? false);
  }

  protected override onUpdate(): Status {
    if (this.fighter.isCooldown()) return RUNNING;
    if (this.leader.isDeath()) return FAILURE;
    if (!this.isInReach) {
      if (!this.mover.running) this.follow();
      return RUNNING;
    }
    // The range tested is the leader's, not the owner's. No chase follows, so the owner strikes
    // from where it stands.
    if (!this.example?.isValidRange() || !this.take(this.example.target)) return FAILURE;
    this.strike();
    return RUNNING;
  }

  protected override onExit(): void {
    this.mover.stop();
  }

  private get isInReach(): boolean {
    const place = this.leader.property.get("transform");
    return place !== undefined && this.isNearPoint(place, this.radius);
  }

  private follow(): void {
    const place = this.leader.property.get("transform");
    // The transform's y runs up and the map's runs down, hence the minus.
    if (place) this.mover.moveToCoordinate(this.map.getPosition(place.x, -place.y));
  }
}
