/*
 * Brings the owner to the path node named by moveArea and, within 100 pixels of it, strikes
 * monsters without chasing them. Outside that circle walking back goes before fighting.
 */
import type { Role } from "../../entity/Role";
import { MapUtils } from "../../map/MapUtils";
import { FAILURE, RUNNING, type Status } from "../core/BehaviorNode";
import { FightAction, MONSTERS, NOTHING } from "./FightAction";

const ARRIVED = 100;

/** Holds the area that the player has chosen, and fights from where it stands. */
export class MoveToArea extends FightAction {
  /**
   * The area of the last walk begun; a different moveArea redirects a walk that is still running.
   */
  private walksTo = -1;

  constructor(
    owner: Role,
    private readonly radius: number,
  ) {
    super("MoveToArea", owner);
  }

  protected override onEnter(): boolean {
    return this.player.selectTargetType === MONSTERS || this.player.selectTargetType === NOTHING;
  }

  protected override onUpdate(): Status {
    if (this.fighter.isCooldown()) return RUNNING;
    const { moveArea, selectTargetType } = this.player;
    const node = MapUtils.getPathNode(moveArea);
    if (!node) return FAILURE;
    if (!this.isNear(node, ARRIVED)) {
      // A target left from fighting is dropped first, and the walk starts on a later update.
      if (this.fighter.target) this.letGo();
      else if (!this.mover.running || this.walksTo !== moveArea) {
        this.walksTo = moveArea;
        this.mover.moveToCoordinate(node);
      }
      return RUNNING;
    }
    if (selectTargetType === MONSTERS && this.take(this.findMonster(this.radius))) {
      // Strikes directly instead of through tryCombat(), which could walk the role out of its
      // area.
      this.strike();
    } else {
      this.letGo();
      this.stand();
    }
    return RUNNING;
  }

  protected override onExit(): void {
    this.letGo();
  }
}
