import type { RowOf } from "../../../content/table";
import { groupBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Task = RowOf<"cenbo_sevenday">;

/** The seven days of treasures: tasks by day, where day 0 holds the top awards. */
export class CenboSevendayCfg {
  static get instance(): CenboSevendayCfg {
    return accessor(CenboSevendayCfg);
  }

  readonly cfgs = DataCfg.rows("cenbo_sevenday");
  /** The tasks of each day. */
  typesArr: Task[][] | null = [];
  /** For each day how much there is to do in all. */
  totalDataNum: number[] = [];
  /** The tasks by function, day and type. */
  typesChildArr: Map<number, Map<number, Map<number, Task[]>>>;

  constructor() {
    const days = [...groupBy(this.cfgs, (task) => task.day)].sort(([a], [b]) => a - b);
    for (const [day, tasks] of days) {
      if (this.typesArr) this.typesArr[day] = tasks;
      this.totalDataNum[day] = tasks.reduce((sum, { nodes }) => sum + (nodes[0]?.[1][0] ?? 0), 0);
    }
    const ordered = days.flatMap(([, tasks]) => tasks);
    this.typesChildArr = nest(
      ordered,
      (task) => task.func,
      (ofFunc) =>
        nest(
          ofFunc,
          (task) => task.day,
          (ofDay) => groupBy(ofDay, (task) => task.type),
        ),
    );
  }

  getCfgById(id: number): Task | null {
    return DataCfg.getCfgById("cenbo_sevenday", id);
  }

  /** The lists of those days that belong to a function. */
  getArrByType(func: number, result: Task[][] = []): Task[][] | null {
    if (!this.typesArr) return null;
    result.length = 0;
    for (const tasks of this.typesArr.slice(1)) if (tasks?.[0]?.func === func) result.push(tasks);
    return result;
  }

  getDayIndexByType(func: number, day: number): number {
    return this.getArrByType(func)?.findIndex((tasks) => tasks[0]?.day === day) ?? -1;
  }

  getArrByTypeDay(func: number, day: number, result: Task[] = []): Task[] | null {
    if (!this.typesArr) return null;
    result.length = 0;
    result.push(...(this.typesArr[day] ?? []).filter((task) => task.func === func));
    return result;
  }
}

function nest<T>(tasks: Task[], key: (task: Task) => number, inner: (tasks: Task[]) => T): Map<number, T> {
  return new Map([...groupBy(tasks, key)].map(([value, group]) => [value, inner(group)]));
}
