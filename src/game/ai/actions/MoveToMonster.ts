/*
 * While the chosen kind can be hunted, each update goes through the same order: wait for the
 * cooldown, strike if the target is in range, else look for a monster of that kind within the
 * radius and follow it. When none is found, the role walks towards the kind's area and looks again
 * on the next update. The target is let go on entering and on leaving, so no old one carries over.
 */
import { MonsterResCfg } from "../../../modules/config/MonsterResCfg";
import { snakeFacts } from "../../../modules/snake/facts";
import type { Role } from "../../entity/Role";
import type { Cell } from "../../map/cells";
import { MapUtils } from "../../map/MapUtils";
import { FAILURE, RUNNING, type Status } from "../core/BehaviorNode";
import { ANY, FightAction, MONSTERS } from "./FightAction";

/** A kind of monsters: they are fought where they are. */
const BOSS = 1;

/** Hunts one chosen kind of monster, in the area where it lives. */
export class MoveToMonster extends FightAction {
  /** Where the target stood when the walk was aimed. */
  private readonly aim: Cell = { x: -1, y: -1 };

  constructor(
    owner: Role,
    private readonly radius: number,
  ) {
    super("MoveToMonster", owner);
  }

  protected override onEnter(): boolean {
    this.enterBlockReason = this.checkMonster() ? -1 : 1;
    if (this.enterBlockReason !== -1) return false;
    this.letGo();
    return true;
  }

  protected override onUpdate(): Status {
    const { fighter, player } = this;
    if (fighter.isCooldown()) return this.because(1, RUNNING);
    if (!this.checkMonster()) return this.because(2, FAILURE);
    if (fighter.isValidRange()) {
      this.strike();
      return this.because(4, RUNNING);
    }
    const monster = this.findMonster(this.radius, player.selectTargetId, BOSS);
    if (!monster) return this.because(this.goToArea() ? 4 : 3, RUNNING);
    const isNew = fighter.target !== monster;
    // If the new target is already in range, follow returns at once, and the walk to the old place
    // would go on without this stop.
    if (isNew) this.mover.stop();
    if (this.take(monster)) this.follow(isNew);
    return this.because(4, RUNNING);
  }

  protected override onExit(): void {
    this.letGo();
  }

  private checkMonster(): boolean {
    const { selectTargetType, selectTargetId } = this.player;
    if (selectTargetType !== MONSTERS || selectTargetId === ANY) return false;
    // An id without a row, or a row without a kind, counts as BOSS and is turned down.
    const { kind = BOSS } = MonsterResCfg.instance.getCfgById(selectTargetId) ?? {};
    return kind !== BOSS && snakeFacts.huntingArea(selectTargetId) > 0;
  }

  /** The walk is aimed anew whenever the monster has moved. */
  private follow(isNew: boolean): void {
    if (this.fighter.isValidRange()) return;
    const { x = 0, y = 0 } = this.fighter.target?.property.get("transform") ?? {};
    // The aim is compared by cells, so a monster that shifts within its cell doesn't cause a new
    // walk.
    const { x: column, y: row } = MapUtils.getPosition(x, -y);
    if (!isNew && this.mover.running && this.aim.x === column && this.aim.y === row) return;
    this.aim.x = column;
    this.aim.y = row;
    this.mover.moveToAndRun(x, y);
  }

  private goToArea(): boolean {
    const node = MapUtils.getPathNode(snakeFacts.huntingArea(this.player.selectTargetId));
    // A walk under way is left alone, and true is returned all the same; false means that the area
    // has no node.
    if (node && !this.mover.running) this.mover.moveToCoordinate(MapUtils.nearbyPathNode(node)[1]);
    return node !== undefined;
  }
}
