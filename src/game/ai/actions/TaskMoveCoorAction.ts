/*
 * The same check runs from onUpdate and from a timer, and both share the time of the last report,
 * so two callers don't double the reports. Entering shows the arrow and starts the timer; dispose
 * ends both. Only the status that onUpdate passes on can end the action.
 */
import { GlobalData } from "../../../base/GlobalData";
import { timer } from "../../../engine/time/Timer";
import { TaskModel } from "../../../modules/task/TaskModel";
import type { Role } from "../../entity/Role";
import type { Cell } from "../../map/cells";
import { MapUtils } from "../../map/MapUtils";
import { GuideArrowCtrl } from "../../scene/GuideArrowCtrl";
import { RUNNING, type Status, SUCCESS } from "../core/BehaviorNode";
import { Action } from "./Action";

const REPORT_MS = 1000;
const CHECK_MS = 100;
const WALKED = 3;

/** Waits until the player has walked to where his task wants him, and points there. */
export class TaskMoveCoorAction extends Action {
  private target: Cell = { x: 0, y: 0 };
  private radius = 0;
  private reported = 0;

  constructor(owner: Role) {
    super("TaskMoveCoorAction", owner);
  }

  override dispose(): void {
    // The running timer doubles as the sign that the arrow is shown, so a second dispose does
    // nothing.
    if (!timer.has(this, this.check)) return;
    timer.clear(this, this.check);
    GuideArrowCtrl.instance.Over();
  }

  protected override onEnter(): boolean {
    const tasks = TaskModel.instance;
    if (!tasks.moveToCoor) return false;
    // The place sits in the third entry, after a number that is skipped: [0, 12, 10, 100] gives
    // column 12, row 10 and radius 100.
    const [isClientTask, , [, column = 0, row = 0, radius = 0]] = tasks.checkClientTask();
    if (!isClientTask) return false;
    this.target = { x: column, y: row };
    this.radius = radius;
    this.reported = 0;
    GuideArrowCtrl.instance.Enter(MapUtils.getRealPosition(column, row));
    // While the player steers, the tree of actions rests.
    timer.every(CHECK_MS, this, this.check);
    return true;
  }

  protected override onUpdate(): Status {
    return this.check();
  }

  protected override onExit(): void {
    this.dispose();
  }

  private check(): Status {
    const tasks = TaskModel.instance;
    if (!tasks.moveToCoor) return SUCCESS;
    const now = GlobalData.serverTime;
    // As reported starts at 0, the first report needs no waiting. Afterwards exactly 1000 ms is
    // still too early.
    if (now - this.reported > REPORT_MS && this.isNear(this.target, this.radius)) {
      this.reported = now;
      tasks.finishTask(WALKED);
    }
    return RUNNING;
  }
}
