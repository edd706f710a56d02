import { timer } from "../../../engine/time/Timer";
import { dungeonFacts } from "../../../modules/dungeon/facts";
import type { Role } from "../../entity/Role";
import { type Cell, cellOf } from "../../map/cells";
import { SceneUtil } from "../../scene/SceneUtil";
import { FAILURE, RUNNING, type Status, SUCCESS } from "../core/BehaviorNode";
import { Action } from "./Action";

const ARRIVED = 100;
const ASKS_AGAIN_MS = 1000;

/** Walks to the way down and asks for the next floor, also when something breaks in on the way. */
export class MoveToNextFloorPoint extends Action {
  private target: Cell | null = null;
  private asked = Number.NEGATIVE_INFINITY;

  constructor(owner: Role) {
    super("MoveToNextFloorPoint", owner);
  }

  protected override onEnter(): boolean {
    // The answer takes its time; until then the copy still says that the floor is done.
    if (!dungeonFacts.readyMoveToNextFloor() || timer.now - this.asked < ASKS_AGAIN_MS) return false;
    const [cell] = SceneUtil.sceneCfg?.nextFloor ?? [];
    this.target = cell ? cellOf(cell) : null;
    if (this.target) this.mover.moveToCoordinate(this.target);
    return true;
  }

  protected override onUpdate(): Status {
    if (this.mover.running) return RUNNING;
    if (!this.target) return FAILURE;
    if (this.isNear(this.target, ARRIVED)) return SUCCESS;
    this.mover.moveToCoordinate(this.target);
    return RUNNING;
  }

  protected override onExit(): void {
    this.mover.stop();
    this.asked = timer.now;
    dungeonFacts.reqEnterNextLevel();
  }
}
