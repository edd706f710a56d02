import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Level = RowOf<"privilege">;
type Node = Level["nodes"][number];
type Cost = Level["costs"][number];

const FREE_SERIES = 50;
const CARDS = 100;
const COPY_TIMES_END = 15;

/** What each VIP level allows: nodes of [privilege, count, ...] and prices by purchase. */
export class PrivilegeCfg {
  static get instance(): PrivilegeCfg {
    return accessor(PrivilegeCfg);
  }

  private readonly levels = DataCfg.rows("privilege").map(({ level }) => level);

  getCfgByType(level: number): Level | null {
    return DataCfg.getCfgById("privilege", level);
  }

  getVipMaxLevel(): number {
    return Math.max(0, ...this.levels.filter((level) => level < FREE_SERIES));
  }

  /** The highest level of the free series. */
  getVipFMaxLevel(): number {
    return Math.max(0, ...this.levels.filter((level) => level >= FREE_SERIES && level < CARDS));
  }

  getVipInfoByLevel(level: number, type: number): Node | null {
    return this.getCfgByType(level)?.nodes.findLast(([kind]) => kind === type) ?? null;
  }

  getCostByLevel(level: number, type: number): Cost | null {
    return this.getCfgByType(level)?.costs.findLast(([kind]) => kind === type) ?? null;
  }

  /** The lowest level from `lv` on that has the privilege at all. */
  getOpenFuncByType(type: number, lv = 0): number | null {
    return first(lv, CARDS - 1, (level) => this.getVipInfoByLevel(level, type) !== null);
  }

  getNextLevel(lv: number, type: number): number | null {
    const now = this.countAt(lv, type);
    return first(lv, this.getVipMaxLevel(), (level) => this.countAt(level, type) > now);
  }

  /** The first level with a count at all, and the first with the highest one. */
  getMinLvMaxLvByType(type: number): [min: number | null, max: number | null] {
    const highest = this.getVipMaxLevel();
    const most = Math.max(...this.levels.filter((lv) => lv <= highest).map((lv) => this.countAt(lv, type)));
    const min = first(0, highest, (level) => this.countAt(level, type) > 0);
    return [min, min === null ? null : first(0, highest, (level) => this.countAt(level, type) === most)];
  }

  /** The next level with more entries to a copy, and how many more. */
  getCopyCiShuByLevelAndType(lv: number, type: number): [level: number, more: number] | null {
    const now = this.countAt(lv, type);
    const next = first(lv, COPY_TIMES_END, (level) => this.countAt(level, type) > now);
    return next === null ? null : [next, this.countAt(next, type) - now];
  }

  private countAt(level: number, type: number): number {
    return this.getVipInfoByLevel(level, type)?.[1] ?? 0;
  }
}

function first(from: number, to: number, test: (level: number) => boolean): number | null {
  for (let level = from; level <= to; level++) if (test(level)) return level;
  return null;
}
