/*
 * Keeps the latest state of the gods and works out from it which red points are lit and which
 * grade still has work. GushenCtrl hands every message to `updateInfo`, which replaces the whole
 * list, sets the points and then raises GUSHEN. Views read the model when that event comes.
 */
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { DONE, type GodNode, type Gods, READY, WAITS } from "./messages";

export const GRADES = [1, 2, 3, 4, 5] as const;
/**
 * The template type has to match the key pattern declared for `RedPoints`, or `setRPProperty`
 * won't accept the name.
 */
export const gradeRedPoint = (grade: number) => `gushengrade${grade}RP` as const;

/** What the server told last of the ancient gods. */
export class GuShenModel {
  static get instance(): GuShenModel {
    return ModulesUtil.getInstance(GuShenModel);
  }

  nodeList: readonly GodNode[] = [];
  openState = 0;
  /** The lowest grade that has something left to do; 0 for none. */
  _index = 0;

  updateInfo([openState, nodes]: Gods): void {
    this.openState = openState;
    this.nodeList = nodes;
    const known = nodes.filter(([grade]) => GRADES.some((each) => each === grade));
    // The god's own state is looked at only inside `some`, so a god without tasks never counts as
    // work.
    const withWork = known.filter(([, , state, tasks]) =>
      tasks.some(([, taskState]) => taskState === WAITS || state === WAITS),
    );
    // `Math.min` of nothing is Infinity, hence the check for an empty list. With work at grades 3
    // and 2 the result is 2.
    this._index = withWork.length > 0 ? Math.min(...withWork.map(([grade]) => grade)) : 0;
    const lit = new Set(
      known
        .filter(([, , state, tasks]) => tasks.some(([, taskState]) => taskState === READY || state === READY))
        .map(([grade]) => grade),
    );
    const points = RedPointCtrl.instance;
    // Looks at the gods themselves as well, so one that is ready but has no tasks lights the entry
    // without lighting its own grade.
    points.setRPProperty("guShenRP", lit.size > 0 || nodes.some(([, , state]) => state === READY));
    // Writes false too, which puts out the lights of an earlier message.
    for (const grade of GRADES) points.setRPProperty(gradeRedPoint(grade), lit.has(grade));
    // Comes last, so that listeners find the list, the index and the points already up to date.
    GlobalData.dispatcher.event("GUSHEN");
  }

  getNode(grade: number): GodNode | null {
    return this.nodeList.find(([each]) => each === grade) ?? null;
  }

  /** Whether the god of a grade is awake. */
  checkPage(grade: number): boolean {
    // A grade that the server hasn't sent has no node and counts as not awake.
    return this.getNode(grade)?.[2] === DONE;
  }
}
