import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Level = RowOf<"scene_copy_lanyuanchuangguan">;

/** The levels of the tomb and their chapters. */
export class SceneCopyLanyuanChuangguanCfg {
  static get instance(): SceneCopyLanyuanChuangguanCfg {
    return accessor(SceneCopyLanyuanChuangguanCfg);
  }

  readonly cfgs = DataCfg.rows("scene_copy_lanyuanchuangguan");
  readonly maxLevel = Math.max(0, ...this.cfgs.map(({ level }) => level));
  private readonly chapters = new Map<number, Level[]>();

  getCfgByLv(level: number): Level | null {
    return DataCfg.getCfgById("scene_copy_lanyuanchuangguan", level);
  }

  getCptByLv(level: number): number {
    return this.getCfgByLv(level)?.chapter ?? -1;
  }

  getCfgsbyChapter(chapter: number): Level[] {
    let rows = this.chapters.get(chapter);
    if (!rows) this.chapters.set(chapter, (rows = this.cfgs.filter((row) => row.chapter === chapter)));
    return rows;
  }

  /** The last level of every chapter: those with a chapter reward. */
  getChapterofLastGk(): Level[] {
    const last: Level[] = [];
    for (const row of this.cfgs) if (row.chapterReward.length > 0 && last.length <= row.chapter) last.push(row);
    return last;
  }

  /** The next level from this one on with a special reward. */
  getSpeCfgByLv(level: number): Level | null {
    return this.cfgs.slice(Math.max(0, level - 1)).find((row) => row.bigReward.length > 0) ?? null;
  }
}
