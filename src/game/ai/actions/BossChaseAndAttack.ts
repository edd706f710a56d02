import type { Role } from "../../entity/Role";
import { MONSTER } from "../../entity/Role";
import { GameCenter } from "../../GameCenter";
import { cellOf } from "../../map/cells";
import { FAILURE, RUNNING, type Status } from "../core/BehaviorNode";
import { FightAction, MONSTERS, PLAYERS } from "./FightAction";
import type { PatrolTarget } from "./PatrolTarget";

/** Fights the boss that players meet over. A boss that somebody else holds is left to the chase of players. */
export class BossChaseAndAttack extends FightAction {
  constructor(
    owner: Role,
    private readonly radius: number,
    private readonly patrolTarget: PatrolTarget,
    /** The player who holds a boss; 0 for nobody. */
    private readonly getBossOnwer: (occ: number) => number,
    /** Strikes the boss whoever holds it. */
    private readonly isStubborn: boolean,
  ) {
    super("BossChaseAndAttack", owner);
  }

  /** Leaves the target alone when it refuses: the patrol may have found one for the chase of players. */
  protected override onEnter(): boolean {
    return this.findBoss() !== undefined || this.isOnItsWay;
  }

  protected override onUpdate(): Status {
    if (this.fighter.isCooldown()) return RUNNING;
    const boss = this.findBoss();
    if (this.take(boss)) {
      this.tryCombat();
      return RUNNING;
    }
    const cell = this.patrolTarget();
    if (!cell || !this.isOnItsWay) return FAILURE;
    if (!this.mover.running) this.mover.moveToCoordinate(cellOf(cell));
    return RUNNING;
  }

  protected override onExit(): void {
    this.letGo();
  }

  /** Who hunts monsters goes to where the boss is said to be. */
  private get isOnItsWay(): boolean {
    const cell = this.player.selectTargetType === MONSTERS ? this.patrolTarget() : null;
    return cell !== null && !this.isNear(cellOf(cell), this.radius);
  }

  private findBoss(): Role | undefined {
    const { x, y } = this.mover.transform;
    const boss = GameCenter.instance.filterNearbyRole(x, y, this.radius, MONSTER, (role) => {
      return role.isBoss() && role.canAttack();
    });
    return boss && this.isFree(boss) ? boss : undefined;
  }

  private isFree(boss: Role): boolean {
    if (this.isStubborn || this.player.selectTargetType !== PLAYERS) return true;
    const holder = this.getBossOnwer(boss.property.get("occ") ?? 0);
    return holder === 0 || holder === this.player.actorId;
  }
}
